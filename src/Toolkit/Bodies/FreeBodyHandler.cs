namespace WildFive;

/// <summary>The four sides of a body that flies by itself, and who hears what they hit.</summary>
public abstract class FreeBodyHandler(ContactBox collider)
{
    private bool _enabled = true;

    protected ContactBox Collider => collider;
    protected Node Body => collider.Node;
    protected ContactBox? BottomSide { get; set; }
    protected ContactBox? TopSide { get; set; }
    protected ContactBox? RightSide { get; set; }
    protected ContactBox? LeftSide { get; set; }
    protected ICollisionListener Listener { get; private set; } = NullCollisionListener.Instance;

    /// <summary>Switches the box along.</summary>
    public bool Enabled
    {
        protected get => _enabled;
        set => _enabled = collider.Enabled = value;
    }

    /// <summary>A body that may not move ignores new contacts.</summary>
    public bool CanMove { protected get; set; } = true;
    public bool IgnoreOneWay { protected get; set; }

    /// <summary>Rides on whatever moves, also on water.</summary>
    public bool Floats { private get; init; }
    public ICollisionListener? CollisionListener { set => Listener = value ?? NullCollisionListener.Instance; }

    /// <summary>Puts the body flush against all its sides.</summary>
    public void FixCollision(float padding)
    {
        if (BottomSide.Exists()) collider.SnapTop(BottomSide, padding);
        if (TopSide.Exists()) collider.SnapBottom(TopSide, padding);
        if (LeftSide.Exists()) collider.SnapRight(LeftSide, padding);
        if (RightSide.Exists()) collider.SnapLeft(RightSide, padding);
    }

    public virtual void OnTriggerExit(ContactBox col)
    {
        if (Body.Parent == col.Node) Body.Attach(null);
        Leave(col);
    }

    /// <summary>Cancels what would go into a side.</summary>
    protected void Cancel(ref float x, ref float y)
    {
        if ((BottomSide.Exists() && y < 0) || (TopSide.Exists() && y > 0)) y = 0;
        if ((RightSide.Exists() && x > 0) || (LeftSide.Exists() && x < 0)) x = 0;
    }

    /// <summary>A moving platform carries what touches it.</summary>
    protected void RideOn(ContactBox col)
    {
        if ((Floats || col.IsPlatform()) && col.IsMoveable()) Body.Attach(col.Node);
    }

    protected void Leave(ContactBox col)
    {
        if (BottomSide == col) { BottomSide = null; Listener.OnExitBottom(col); }
        else if (TopSide == col) { TopSide = null; Listener.OnExitTop(col); }
        else if (RightSide == col) { RightSide = null; Listener.OnExitRight(col); }
        else if (LeftSide == col) { LeftSide = null; Listener.OnExitLeft(col); }
    }

    protected void Enter(ContactBox col, Direction side)
    {
        switch (side)
        {
            case Direction.Left: LeftSide = col; Listener.OnEnterLeft(col); break;
            case Direction.Up: TopSide = col; Listener.OnEnterTop(col); break;
            case Direction.Right: RightSide = col; Listener.OnEnterRight(col); break;
            case Direction.Down: BottomSide = col; Listener.OnEnterBottom(col); break;
        }
    }
}
