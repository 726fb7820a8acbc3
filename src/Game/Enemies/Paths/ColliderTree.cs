namespace WildFive;

/// <summary>A platform that a jump reaches, and from where: places on the platform it starts from, ascending.</summary>
public sealed class ColliderNode(ContactBox platform, float[]? leftSpots, float[]? rightSpots)
{
    public ContactBox Platform => platform;
    public float[]? LeftSpots => leftSpots;
    public float[]? RightSpots => rightSpots;

    /// <summary>Free for whoever searches.</summary>
    public int LinkCount { get; set; }

    public float[]? GetSpots(HDirection direction) => direction switch
    {
        HDirection.Left => leftSpots,
        HDirection.Right => rightSpots,
        _ => null,
    };

    public override string ToString() => platform.Node.Name;
}

/// <summary>Everything that one kind of jump reaches from a platform.</summary>
public sealed record ColliderTree(int Id, ColliderNode[] Nodes);

/// <summary>What can be reached from a platform, by the kind of jump.</summary>
public sealed class ColliderForest
{
    private readonly List<ColliderTree> _trees = [];

    public ColliderTree? GetTree(int id)
    {
        foreach (var tree in _trees)
            if (tree.Id == id) return tree;
        return null;
    }

    public void AddTree(ColliderTree tree) => _trees.Add(tree);
}
