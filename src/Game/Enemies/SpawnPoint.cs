namespace WildFive;

/// <summary>Marks for authors which enemy shall come where. In a game nobody sees it.</summary>
public sealed class SpawnPoint : Component
{
    public EnemyType EnemyType { get; set; }
    public int Level { get; set; } = 1;
    public bool IsRight { get; init; }
    public bool IsIdle { get; init; }

    /// <summary>An author has changed one of its values.</summary>
    public void OnValidate()
    {
        if (Node.IsTemplate()) return;
        Level = Math.Clamp(Level, 1, Configs.EnemyMaxLevel);
        Node.Name = $"{EnemyType}Lv{Level}";
        if (Node.Get<SpriteView>() is { } view) view.Sprite = DebugFactory.GetEnemy(EnemyType, Level);
    }

    /// <summary>For a tool, since it hides its node and so can't show itself.</summary>
    public void DrawGizmos() => GizmosHelper.DrawBounds(Node.GetAABB(), MyColor.Lime);

    protected override void Created() => Node.Active = false;
}
