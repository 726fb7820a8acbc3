/*
 * Checks how the inspector attributes read their constructor arguments, and how those that name a
 * member find it on an object. The fixture is itself the inspected object: the markers get this
 * and look up its private field, property and methods by name.
 */
namespace WildFive.Tests;

public sealed class MarkerTests
{
    private readonly string[] _names = ["one", "two"];

    private bool IsOpen { get; set; }
    public ActiveType Start { get; set; }

    [Fact]
    public void Markers_read_their_arguments()
    {
        Assert.Equal(("GetTitle", null), (new InspectorName("GetTitle").MethodName, new InspectorName("GetTitle").Name));
        // The two texts differ just in their first letter: a capital makes it a method name, a
        // small one a plain name.
        Assert.Equal((null, "getTitle"), (new InspectorName("getTitle").MethodName, new InspectorName("getTitle").Name));
        Assert.Equal(["Level 1", "Level 2"], new EnumAttribute("Level", 2).Names);
        // Arguments go in pairs, property first; the last "c" has no partner and is dropped.
        Assert.Equal(["a", "b"], new ToggleAttribute("", "a", "A", "b", "B", "c").Properties);
        Assert.Equal((-1, 5), (new InspectorLine(5).Width, new InspectorLine(5).Height));
    }

    [Theory]
    [InlineData("", RuntimeEnumAttribute.EnumSourceType.None, null)]
    [InlineData(nameof(_names), RuntimeEnumAttribute.EnumSourceType.Property, 2)]
    [InlineData(nameof(GetNames), RuntimeEnumAttribute.EnumSourceType.Method, 3)]
    public void A_list_comes_from_a_member_or_a_method(string source, RuntimeEnumAttribute.EnumSourceType type, int? count)
    {
        // An empty source gives null, not an empty array. A field such as _names counts as
        // Property too.
        var marker = new RuntimeEnumAttribute(source);
        Assert.Equal((type, count), (marker.SourceType, marker.Read(this)?.Length));
    }

    [Fact]
    public void A_member_shows_when_its_source_says_so()
    {
        ShowCondition onTime = new ConditionalShow(nameof(Start), nameof(ActiveType.Time)),
            byNumber = new ShowAttribute(nameof(Start), (int)ActiveType.Time), byMethod = new CheckShowAttribute(nameof(AnswerOpen));
        Assert.False(onTime.Holds(this) || byNumber.Holds(this) || byMethod.Holds(this));
        (Start, IsOpen) = (ActiveType.Time, true);
        Assert.True(onTime.Holds(this) && byNumber.Holds(this) && byMethod.Holds(this));
    }

    private static string[] GetNames() => ["a", "b", "c"];
    private bool AnswerOpen() => IsOpen;
}
