namespace WildFive;

/// <summary>Ground to stand on. A one-way platform lets bodies pass from below and from the sides.</summary>
public class Platform : TiledBehaviour, IPlatform, ICollidable, IPlayerSkillListener
{
    private RendererAdapterReserver? _rendererAdapterReserver;

    public virtual bool IsOneway { get; init; }

    /// <summary>Drawn in front of characters.</summary>
    public bool OverCharacter { get; init; }

    /// <summary>Keeps the box that it was given.</summary>
    public bool CustomCollider { get; init; }

    public int TopSortingOrder => SortingOrders.GetPlatformTopSortingOrder(Layer);

    public virtual CollisionSide CollisionSide => IsOneway ? CollisionSide.Top : CollisionSide.All;

    /// <summary>Goes under the dark, without those who stand on it.</summary>
    public void OnPlayerSkillStart()
    {
        if (!OverCharacter) return;
        OnPlayerSkillFinished();
        var pieces = new List<Node>();
        Node.TraverseChildren(node =>
        {
            if (node.Get<Entity>() != null) return false;
            pieces.Add(node);
            return true;
        });
        _rendererAdapterReserver = new(pieces);
        _rendererAdapterReserver.SetSortingOrder(SortingOrders.SpecialSkillOverlay - 1);
    }

    public void OnPlayerSkillFinished()
    {
        _rendererAdapterReserver?.ResetSortingOrder();
        _rendererAdapterReserver = null;
    }

    protected override void UpdateCollider()
    {
        if (!CustomCollider) base.UpdateCollider();
    }

    /// <summary>Its place among the pieces of its layer.</summary>
    protected int OrderOf(int part) => part + Layer * SortingOrders.PlatformLayerStep;
}
