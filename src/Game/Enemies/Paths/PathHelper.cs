namespace WildFive;

/// <summary>
/// Which platforms a body can jump to, and from where. Found once for each platform and kind of jump by trying out jumps, and kept until the stage ends:
/// what moves or breaks later is not seen.
/// </summary>
public static partial class PathHelper
{
    private static readonly Dictionary<ContactBox, ColliderForest> Forests = [];
    private static readonly List<ContactBox> VisitedColliders = new(20);
    private static List<ContactBox> _bfsColliders1 = new(10), _bfsColliders2 = new(10);

    static PathHelper() => World.Cleared += Clear;

    public static void Clear() => Forests.Clear();

    /// <param name="id">Of the kind of jump; whoever has the same gets the same answer.</param>
    /// <param name="entity">The body that jumps.</param>
    public static ColliderNode[] GetNeighbours(int id, ContactBox platform, ContactBox entity, Parabola2 parabola)
    {
        if (!Forests.TryGetValue(platform, out var forest)) Forests[platform] = forest = new();
        if (forest.GetTree(id) is not { } tree) forest.AddTree(tree = new(id, FindNeighbours(platform, entity, parabola)));
        return tree.Nodes;
    }

    /// <summary>The platforms behind a platform, the nearest in jumps first.</summary>
    /// <param name="accept">Whether a platform is reported and gone on from.</param>
    /// <param name="callback">Gets the number of jumps and the platform; false stops.</param>
    public static void TraverseBFS(int id, ContactBox platform, ContactBox entity, Parabola2 parabola, Func<ContactBox, bool> accept,
        Func<int, ContactBox, bool> callback)
    {
        VisitedColliders.Clear();
        _bfsColliders1.Clear();
        if (!Expand(platform, 1)) return;
        VisitedColliders.Add(platform);
        for (var depth = 2; _bfsColliders2.Count > 0; depth++)
        {
            (_bfsColliders1, _bfsColliders2) = (_bfsColliders2, _bfsColliders1);
            _bfsColliders2.Clear();
            foreach (var next in _bfsColliders1)
                if (!Expand(next, depth)) return;
        }

        bool Expand(ContactBox from, int depth)
        {
            if (depth == 1) _bfsColliders2.Clear();
            foreach (var node in GetNeighbours(id, from, entity, parabola))
            {
                if (!node.Platform.Exists() || VisitedColliders.Contains(node.Platform)) continue;
                VisitedColliders.Add(node.Platform);
                if (!accept(node.Platform)) continue;
                if (!callback(depth, node.Platform)) return false;
                _bfsColliders2.Add(node.Platform);
            }
            return true;
        }
    }
}
