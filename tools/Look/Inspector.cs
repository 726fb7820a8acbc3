/*
 * Lets one subject be chosen from a list and draws its members page by page. The list comes either
 * from Created, with the packaged assets, or from Pick, with the parts of the node that was
 * clicked; both hand it to Offer, which starts again at the first subject and page. ShowPanel asks
 * the chosen subject for its object at each draw, and Show unfolds nested values by calling
 * itself.
 */
using System.Numerics;
using System.Reflection;
using WildFive.DebugPanels;

namespace WildFive.Look;

/// <summary>Shows and changes the values of whatever is clicked with the right button, and before that of everything that ships with the game.</summary>
internal sealed class Inspector : Component
{
    private const int MembersPerPage = 24;

    /// <summary>
    /// Instance is looked up on the base type, because reflection doesn't find inherited static
    /// properties on the derived type by default.
    /// </summary>
    private static readonly PropertyInfo[] Packaged =

        [
            .. typeof(Configs).Assembly.GetTypes().Where(IsPackaged).OrderBy(static type => type.Name)
            .Select(static type => type.BaseType!.GetProperty("Instance")!),
        ];

    /// <summary>
    /// Compared by reference, so that equal objects unfold separately and an object whose values
    /// are edited is still found.
    /// </summary>
    private readonly HashSet<object> _unfolded = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// Functions and not objects, so each draw gets the present one; where that is null, only the
    /// choice is shown. ShowPanel indexes this list and needs Offer to have filled it.
    /// </summary>
    private (string Name, Func<object?> Get)[] _subjects = [];
    private ComboBox _choice = new("", []);
    private int _chosen, _page;

    public static bool Shown { get; set; }

    protected override void Created() => Offer([.. Packaged.Select(static asset => (asset.PropertyType.Name, (Func<object?>)(() => asset.GetValue(null))))]);

    protected override void ShowPanel()
    {
        if (!Shown) return;
        if (GUIEvent.isRightMouseClick && Camera.Main is { } camera) Pick(camera.ToWorld(GUIEvent.mousePosition));
        GUIHelper.LayoutTopLeft(() =>
        {
            if (_choice.OnGUI(ref _chosen)) _page = 0;
            if (_subjects[_chosen].Get() is not { } subject) return;
            var members = InspectedMember.Of(subject);
            // Rounded up: 24 members make (24 + 23) / 24 = 1 page, and 25 make 2. Members hidden
            // by a condition count too, so a page may show fewer.
            var pages = (members.Length + MembersPerPage - 1) / MembersPerPage;
            if (pages > 1) _page = Panel.Selection(_page, [.. Enumerable.Range(1, pages).Select(static page => $"{page}")], pages);
            foreach (var member in members.Skip(_page * MembersPerPage).Take(MembersPerPage)) Show(member);
        });
    }

    private static bool IsPackaged(Type type) =>
        type.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(SingletonAsset<>);

    // The smallest thing there; a click beside everything goes back to what ships with the game.
    private void Pick(Vector2 point)
    {
        var hit = Scenes.Roots.SelectMany(static root => root.AllBelow<ContactBox>()).Where(box => box.Bounds.Holds(point))
            .MinBy(static box => box.Size.X * box.Size.Y);
        // With no box at the point MinBy gives null, and Created does nothing but offer the
        // packaged assets again.
        if (hit == null) Created();
        else Offer([
            .. hit.Node.All<Component>().Where(static part => part is not ContactBox)
            .Select(static part => (part.GetType().Name, (Func<object?>)(() => part.OrNone()))),
        ]);
    }

    private void Offer((string, Func<object?>)[] subjects)
    {
        // An empty offer leaves the former subjects in place, as ShowPanel always reads the one at
        // _chosen.
        if (subjects.Length == 0) return;
        (_subjects, _chosen, _page) = (subjects, 0, 0);
        _choice = new("", [.. _subjects.Select(static subject => subject.Name)]);
    }

    private void Show(InspectedMember member)
    {
        if (!member.IsShown) return;
        if (member.Nested is not { } nested)
        {
            member.Show();
            return;
        }
        // The set remembers the state between draws; Toggle changes only this local, which is
        // stored again below.
        var isUnfolded = _unfolded.Contains(nested);
        GUIHelper.Toggle(member.Label, ref isUnfolded, () =>
        {
            foreach (var inner in InspectedMember.Of(nested)) Show(inner);
        });
        if (isUnfolded) _unfolded.Add(nested);
        else _unfolded.Remove(nested);
    }
}
