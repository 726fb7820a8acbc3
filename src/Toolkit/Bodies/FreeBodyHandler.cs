namespace WildFive;

/// <summary>The four sides of a body that flies by itself, and who hears what they hit.</summary>
public abstract class FreeBodyHandler(ContactBox collider)
{
    private readonly List<(ContactBox Box, Direction Side)> _met = []; // the newest last
    private bool _enabled = true;

    protected ContactBox Collider => collider;
    protected Node Body => collider.Node;
    protected ContactBox? BottomSide => NewestAt(Direction.Down);
    protected ContactBox? TopSide => NewestAt(Direction.Up);
    protected ContactBox? RightSide => NewestAt(Direction.Right);
    protected ContactBox? LeftSide => NewestAt(Direction.Left);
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

    /// <summary>Holds it without a word.</summary>
    protected void Meet(ContactBox col, Direction side)
    {
        if (side != Direction.None) _met.Add((col, side));
    }

    protected void Enter(ContactBox col, Direction side)
    {
        Meet(col, side);
        switch (side)
        {
            case Direction.Left: Listener.OnEnterLeft(col); break;
            case Direction.Up: Listener.OnEnterTop(col); break;
            case Direction.Right: Listener.OnEnterRight(col); break;
            case Direction.Down: Listener.OnEnterBottom(col); break;
        }
    }

    /// <summary>A side is free once all that it met has gone: ground may have several pieces, and who slides off one still lies on the others.</summary>
    protected void Leave(ContactBox col)
    {
        var place = _met.Count - 1;
        while (place >= 0 && _met[place].Box != col) place--;
        if (place < 0) return;
        var side = _met[place].Side;
        _met.RemoveAt(place);
        if (NewestAt(side) != null) return;
        switch (side)
        {
            case Direction.Left: Listener.OnExitLeft(col); break;
            case Direction.Up: Listener.OnExitTop(col); break;
            case Direction.Right: Listener.OnExitRight(col); break;
            case Direction.Down: Listener.OnExitBottom(col); break;
        }
    }

    private ContactBox? NewestAt(Direction side)
    {
        for (var i = _met.Count - 1; i >= 0; i--)
            if (_met[i].Side == side && _met[i].Box.Exists()) return _met[i].Box;
        return null;
    }
}
