using System.Numerics;

namespace WildFive;

/// <summary>Puts items down in a row or in a rectangle.</summary>
public sealed class ShapedItemSpawner(ItemTypeLevel item, Shape? shape) : Component
{
    public bool ChangeFrame { get; init; } = true;

    /// <summary>Otherwise it waits for somebody who finds it.</summary>
    public bool AutoSpawn { get; set; } = true;

    public Shape? GetShape() => shape;
    public Vector3 GetCenterPosition() => shape?.GetCenterPosition(Node.Position) ?? Node.Position;

    public void Spawn()
    {
        shape?.TraversePositions(Node.Position, (position, index) =>
        {
            var put = ItemManager.CreateStaticItem(position, item.Type, item.Level);
            if (ChangeFrame) put?.ShowFrame(index);
        });
    }

    protected override void Started()
    {
        if (!AutoSpawn) return;
        Spawn();
        Node.Destroy();
    }
}
