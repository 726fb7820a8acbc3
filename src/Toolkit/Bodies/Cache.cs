namespace WildFive;

/// <summary>Shared room for the answers of queries. Read them before the next query goes into the same array.</summary>
public static class Cache
{
    public const int MaxCapacity = 50;

    private static readonly Stack<List<ContactBox>> StackColliders = new(10);

    /// <summary>For others who keep such room.</summary>
    public static event System.Action? Cleared;

    public static ContactBox[] Colliders { get; } = new ContactBox[2 * MaxCapacity];
    public static ContactBox[] Colliders2 { get; } = new ContactBox[MaxCapacity];
    public static ICollidable[] Collidables { get; } = new ICollidable[MaxCapacity];
    public static LineHit[] RaycastHits { get; } = new LineHit[MaxCapacity];
    public static float[] Floats { get; } = new float[MaxCapacity];
    public static float[] Floats2 { get; } = new float[MaxCapacity];

    /// <summary>The first of <see cref="Colliders"/>, for whoever calls others on his way through them: they may look around as well. He returns it.</summary>
    public static List<ContactBox> KeepColliders(int count)
    {
        if (!StackColliders.TryPop(out var list)) list = new(Colliders.Length);
        list.AddRange(Colliders.AsSpan(0, count));
        return list;
    }

    public static void ReturnColliderList(List<ContactBox> list)
    {
        list.Clear();
        StackColliders.Push(list);
    }

    public static void Clear()
    {
        StackColliders.Clear();
        Cleared?.Invoke();
    }
}
