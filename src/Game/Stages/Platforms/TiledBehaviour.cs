namespace WildFive;

/// <summary>A piece of the stage that measures whole tiles. Its node lies at its upper left corner.</summary>
public abstract class TiledBehaviour : ObjectBehaviour
{
    public int Row { get; set; } = 1;
    public virtual int Column { get; set; } = 1;

    /// <summary>Higher ones are drawn over lower ones.</summary>
    public virtual int Layer { get; set; }

    public virtual void Construct(TiledBehaviour other) => (Row, Column, Layer) = (other.Row, other.Column, other.Layer);

    /// <summary>Hands its measures on to what draws it, and to its box.</summary>
    public virtual void OnSync() => UpdateCollider();

    /// <summary>An author has changed one of its values.</summary>
    public void OnValidate()
    {
        if (Node.IsTemplate()) return;
        OnValidateCallback();
        OnSync();
    }

    protected virtual void OnValidateCallback() { }

    protected virtual void UpdateCollider() => SetCollider(Configs.TileWidth * Column, Configs.TileHeight * Row);

    protected override void Created() => OnSync();

    protected void SetCollider(float width, float height) => Node.Get<ContactBox>()?.Set(width, height, width / 2, -height / 2);

    /// <param name="anchor">Where the node lies on the width: 0 at the left end, 0.5 in the middle.</param>
    protected void SetHCollider(float width, float anchor)
    {
        if (Node.Get<ContactBox>() is { } box) box.Set(width, box.Size.Y, (0.5f - anchor) * width, box.Offset.Y);
    }

    protected void SetVCollider(float height, float anchor)
    {
        if (Node.Get<ContactBox>() is { } box) box.Set(box.Size.X, height, box.Offset.X, (0.5f - anchor) * height);
    }
}

/// <summary>A flat piece that leaves a little free at each end.</summary>
public sealed class HTiledBehaviourMesh : TiledBehaviour
{
    private const float Free = 0.1f;

    protected override void UpdateCollider()
    {
        Column = Math.Max(Column, 1);
        SetHCollider(Configs.TileWidth * Column, 0);
        if (Node.Get<ContactBox>() is { } box) box.SetWidth(box.Size.X - 2 * Free);
    }
}

/// <summary>Blocks on the sides that it is told.</summary>
public sealed class CollidableObject(CollisionSide collideSide = CollisionSide.All) : Component, ICollidable
{
    public CollisionSide CollisionSide { get; set; } = collideSide;
}
