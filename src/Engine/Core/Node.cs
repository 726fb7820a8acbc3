using System.Collections;
using System.Numerics;

namespace WildFive.Engine;

/// <summary>A thing in a scene: a place, components that make it do something, and children that go where it goes.
/// Made with <c>new</c> it is plain data until it hangs in a scene.</summary>
public partial class Node : Thing, IEnumerable
{
    // Callbacks may change the tree while it is walked, so whom a walk calls is written down first. Walks nest, each at its own end of the list.
    private static readonly List<Component> Called = [];
    private static readonly List<ContactBox> NoBoxes = [];

    private List<Node> _children = [];
    private List<Component> _components = [];
    private List<ContactBox> _boxes = NoBoxes;
    private bool _active;

    internal bool Lasting;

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

    /// <summary>One of the <see cref="Layers"/>. Contacts of the old one end with the next step.</summary>
    public int Layer
    {
        get;
        set
        {
            field = value;
            foreach (var box in _boxes)
            {
                Contacts.Interrupt(box);
                Contacts.Moved(box);
            }
        }
    }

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
            if (!value) EndContacts();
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
        if (Gone) return;
        part.Node = this;
        _components.Add(part);
        if (part is ContactBox box) _boxes = [.. _boxes, box];
        if (part.HearsContacts)
            foreach (var own in _boxes) Contacts.Moved(own); // what touches already was nobody's business so far
        if (ActiveInTree) part.Follow();
    }

    public void Add(Node child) => child.Attach(this, keepPlace: false);

    private static void OrderChanged() => Views.OrderChanged();

    /// <summary>Hangs the node below another one, or at the top of the scene, with everything below it.</summary>
    public void Attach(Node? parent, bool keepPlace = true)
    {
        parent = parent.OrNone();
        if (parent != null && parent.IsBelow(this)) throw new InvalidOperationException($"{parent} lies below {this}.");
        if (parent is { ActiveInTree: false }) EndContacts();
        if (Gone || (Parent == parent && (InScene || parent != null))) return;

        var (position, scale, angle) = keepPlace ? (Position, WorldScale, Angle) : default;
        var start = StepStart;
        Siblings?.Remove(this);
        Parent = parent;
        if (parent != null) parent._children.Add(this);
        else Scenes.RootList.Add(this);
        PlaceChanged();
        if (keepPlace) Restore(position, scale, angle);
        if (keepPlace) StepStart = start; // whoever lands glides on
        else _stepStart = _position;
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
    public void Destroy() => World.Dooms(this);

    public void DestroyNow()
    {
        EndContacts();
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

    internal static void Reset()
    {
        Called.Clear();
        MovedInStep.Clear();
    }

    /// <summary>The whole scene hangs together before the first callback.</summary>
    internal static void HangAll(Node[] roots)
    {
        foreach (var root in roots)
        {
            Scenes.RootList.Add(root);
            root.SetInScene(true);
        }
        foreach (var root in roots)
            if (root._active) root.MarkActive(true);
        var first = Called.Count;
        foreach (var root in roots)
            if (root._active) root.WriteDown();
        CallFrom(first, static part => part.Follow());
    }

    internal void Drop(Component part)
    {
        _components.Remove(part);
        if (part is ContactBox box) _boxes.Remove(box);
    }

    internal override void Vanish()
    {
        if (Gone) return;
        SetInScene(false);
        UpdateActive(); // everybody below is off before the first one goes
        (Parent?._children ?? Scenes.RootList).Remove(this);
        var first = Called.Count;
        End();
        CallFrom(first, static part => part.End());
    }

    /// <summary>Riders are children of their platform: they hear that the contact is over and get off before it goes.</summary>
    internal void EndContacts()
    {
        if (ActiveInTree) Contacts.EndBelow(this);
    }

    private void End()
    {
        if (Gone) return;
        if (!_placeKnown) FindPlace(); // whoever asks later gets the last place
        Gone = true;
        Called.AddRange(_components);
        foreach (var child in _children) child.End();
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
        var first = Called.Count;
        WriteDown();
        CallFrom(first, static part => part.Follow());
    }

    private void MarkActive(bool active)
    {
        ActiveInTree = active;
        if (active) (_firstStep, _stepStart) = (Clock.StepCount, _position);
        foreach (var child in _children)
            if (child._active) child.MarkActive(active);
    }

    private void WriteDown()
    {
        Called.AddRange(_components);
        foreach (var child in _children)
            if (child._active) child.WriteDown();
    }

    private static void CallFrom(int first, Action<Component> call)
    {
        for (int i = first, end = Called.Count; i < end; i++) call(Called[i]);
        Called.RemoveRange(first, Called.Count - first);
    }
}
