using System.Collections;
using System.Numerics;

namespace WildFive.Engine;

/// <summary>A thing in a scene: a place, components that make it do something, and children that go where it goes.
/// Made with <c>new</c> it is plain data until it hangs in a scene.</summary>
public partial class Node : Thing, IEnumerable
{
    private readonly List<Node> _children = [];
    private readonly List<Component> _components = [];
    private bool _active;

    internal bool Doomed, Lasting;

    public Node(string name = "", string tag = "", int layer = 0, Vector3 at = default, Vector2? scale = null, float angle = 0, bool active = true)
    {
        Name = name;
        Tag = tag;
        Layer = layer;
        _active = active;
        _position = at;
        _scale = scale ?? Vector2.One;
        _angle = Turn(angle);
    }

    public string Name { get; set; }
    public string Tag { get; set; }

    /// <summary>Collision layer, 0 to 31.</summary>
    public int Layer { get; set; }

    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => _children;
    public IReadOnlyList<Component> Components => _components;

    /// <summary>False for a prototype and for what was made but not attached yet.</summary>
    public bool InScene { get; private set; }

    /// <summary>The node's own flag and that of every node above it, in a scene.</summary>
    public bool ActiveInTree { get; private set; }

    public bool Active
    {
        get => _active;
        set
        {
            if (_active == value || Gone) return;
            if (!value && ActiveInTree) Contacts.EndBelow(this); // riders are children of their platform and get off first
            _active = value;
            UpdateActive();
        }
    }

    /// <summary>The place among its siblings; the last one is drawn on top on a screen.</summary>
    public int Index
    {
        get => Siblings?.IndexOf(this) ?? 0;
        set
        {
            if (Gone || Siblings is not { } siblings || !siblings.Remove(this)) return;
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
            OrderChanged();
        }
    }

    private List<Node>? Siblings => Parent?._children ?? (InScene ? Scenes.RootList : null);

    public void Add(Component part)
    {
        if (part.Node != null) throw new InvalidOperationException($"{part} already belongs to a node.");
        part.Node = this;
        _components.Add(part);
        if (ActiveInTree) Switch(part);
    }

    public void Add(Node child) => child.Attach(this, keepPlace: false);

    private static void OrderChanged() => Views.OrderChanged();

    /// <summary>Hangs the node below another one, or at the top of the scene, with everything below it.</summary>
    public void Attach(Node? parent, bool keepPlace = true)
    {
        if (Gone || parent is { Gone: true } || parent == this) return;
        if (Parent == parent && (InScene || parent != null)) return;
        if (parent != null && parent.IsBelow(this)) throw new InvalidOperationException($"{parent.Name} lies below {Name}.");

        var (position, scale, angle) = keepPlace ? (Position, WorldScale, Angle) : default;
        Siblings?.Remove(this);
        Parent = parent;
        if (parent != null) parent._children.Add(this);
        else Scenes.RootList.Add(this);
        PlaceChanged();
        if (keepPlace) Restore(position, scale, angle);
        OrderChanged();
        SetInScene(parent?.InScene ?? true);
        UpdateActive();
    }

    /// <summary>Lives on when the scene changes, with everything below it.</summary>
    public void Keep()
    {
        Attach(null);
        Lasting = true;
    }

    /// <summary>Goes at the end of the frame, with everything below it. Until then it stays where it is.</summary>
    public void Destroy()
    {
        if (Doomed || Gone) return;
        Doomed = true;
        World.Dooms(this);
    }

    public void DestroyNow()
    {
        if (Gone) return;
        if (ActiveInTree) Contacts.EndBelow(this);
        Vanish();
    }

    /// <summary>Whether it is that node or lies somewhere below it.</summary>
    public bool IsBelow(Node top)
    {
        for (var node = this; node != null; node = node.Parent)
            if (node == top) return true;
        return false;
    }

    public IEnumerator GetEnumerator() => _children.GetEnumerator();

    public override string ToString() => Parent == null ? Name : $"{Parent}/{Name}";

    internal void Remove(Component part)
    {
        if (part.Gone) return;
        if (part is ContactBox box && ActiveInTree) Contacts.EndLater(box);
        _components.Remove(part);
        Vanish(part);
    }

    internal void Vanish()
    {
        Siblings?.Remove(this);
        EndAll();
    }

    private void EndAll()
    {
        if (Gone) return;
        foreach (var part in _components.ToArray())
            if (part.IsOn) SwitchOff(part);
        foreach (var part in _components.ToArray()) Vanish(part);
        foreach (var child in _children.ToArray()) child.EndAll();
        Gone = true;
        ActiveInTree = false;
    }

    private static void Vanish(Component part)
    {
        if (part.Gone) return;
        if (part.IsOn) SwitchOff(part);
        if (part.WasCreated) World.Call(part, Component.Calls.Destroyed);
        part.Gone = true;
    }

    // The whole scene hangs together before the first callback.
    internal static void HangAll(Node[] roots)
    {
        foreach (var root in roots)
        {
            Scenes.RootList.Add(root);
            root.SetInScene(true);
        }
        foreach (var root in roots)
            if (root._active) root.MarkActive(true);
        foreach (var root in roots) root.SwitchTree();
    }

    private void SetInScene(bool inScene)
    {
        if (InScene == inScene) return;
        InScene = inScene;
        foreach (var child in _children) child.SetInScene(inScene);
    }

    // First the flags of the whole tree, then the callbacks: whoever is called sees everybody as he will be.
    private void UpdateActive()
    {
        var active = InScene && _active && (Parent?.ActiveInTree ?? true);
        if (active == ActiveInTree) return;
        MarkActive(active);
        SwitchTree();
    }

    private void MarkActive(bool active)
    {
        ActiveInTree = active;
        foreach (var child in _children)
            if (child._active) child.MarkActive(active);
    }

    private void SwitchTree()
    {
        for (var i = 0; i < _components.Count; i++) Switch(_components[i]);
        for (var i = 0; i < _children.Count; i++)
            if (_children[i]._active) _children[i].SwitchTree();
    }

    // Brings a component to where its node and its own flag say it should be.
    internal void Switch(Component part)
    {
        if (ActiveInTree && !part.WasCreated)
        {
            part.WasCreated = true;
            World.Register(part);
            World.Call(part, Component.Calls.Created);
        }
        var on = ActiveInTree && part.Enabled && !part.Gone;
        if (on == part.IsOn) return;
        if (!on)
        {
            SwitchOff(part);
            return;
        }
        part.IsOn = true;
        if (!part.WasStarted) World.StartsSoon(part);
        World.Call(part, Component.Calls.SwitchedOn);
    }

    private static void SwitchOff(Component part)
    {
        part.IsOn = false;
        World.Call(part, Component.Calls.SwitchedOff);
    }
}
