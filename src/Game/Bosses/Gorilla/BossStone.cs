namespace WildFive;

/// <summary>The stones over an arena: its children. They fall together, as a pattern that can be mirrored.</summary>
public sealed class BossStone : Component
{
    private static BossStone? _instance;

    private readonly List<EnemyFallBullet> _fallStones = [];

    /// <summary>The one made last.</summary>
    public static BossStone? Instance => _instance.OrNone();

    public void MakeItRain(bool flip)
    {
        Node.SetFlipX(flip);
        EnableStones(true);
    }

    public void ClearStone() => EnableStones(false);

    public void EnableStones(bool enable)
    {
        foreach (var stone in _fallStones)
            if (enable) stone.Fall();
            else stone.FinishBullet();
    }

    protected override void Created()
    {
        _instance = this;
        foreach (var child in Node.Children)
        {
            _fallStones.Add(child.Get<EnemyFallBullet>()!);
            child.Active = false;
        }
    }
}
