/*
 * Decides whether an inspector shows a marked member by looking at something else on the same
 * object. Each attribute keeps its source from the constructor and answers in Holds. Those that
 * name a property hand it to the shared test Is, while CheckShowAttribute calls a method and goes
 * by its result.
 */
namespace WildFive;

/// <summary>Shows the member only when others say so.</summary>
public abstract class ShowCondition : PropertyAttribute
{
    public abstract bool Holds(object owner);

    /// <summary>Whether the source has that value; without one, whether it is there, on, or not zero.</summary>
    protected static bool Is(object owner, string source, object? value) => (owner.GetType().GetProperty(source)?.GetValue(owner), value) switch
    {
        (bool isOn, null) => isOn,
        (null or 0 or 0f or "", null) => false,
        (_, null) => true,
        (Enum chosen, int number) => Convert.ToInt32(chosen) == number,
        (var actual, string name) => actual?.ToString() == name,
        var (actual, expected) => expected.Equals(actual),
    };
}

/// <summary>With a label of its own, if it needs one.</summary>
public sealed class ShowAttribute : ShowCondition
{
    /// <summary>
    /// Looked up with GetProperty(name), which finds public properties only; a field of that name
    /// counts as null, and the member stays hidden.
    /// </summary>
    private readonly string _sourceField;
    /// <summary>
    /// Null asks only whether the source is there or on. Otherwise an int is compared with an enum
    /// by number and a string with the source's text, so 2 fits the enum member numbered 2 and
    /// "Open" the one called Open.
    /// </summary>
    private readonly object? _value;

    public ShowAttribute(string sourceField) => _sourceField = sourceField;
    /// <summary>
    /// Two strings mean source and label here, not source and value; comparing with a text needs
    /// the overload with three.
    /// </summary>
    public ShowAttribute(string sourceField, string inspectorName) => (_sourceField, InspectorName) = (sourceField, inspectorName);
    public ShowAttribute(string sourceField, bool value) => (_sourceField, _value) = (sourceField, value);
    public ShowAttribute(string sourceField, int value) => (_sourceField, _value) = (sourceField, value);
    public ShowAttribute(string sourceField, string inspectorName, bool value) => (_sourceField, InspectorName, _value) = (sourceField, inspectorName, value);
    public ShowAttribute(string sourceField, string inspectorName, int value) => (_sourceField, InspectorName, _value) = (sourceField, inspectorName, value);
    public ShowAttribute(string sourceField, string inspectorName, string value) => (_sourceField, InspectorName, _value) = (sourceField, inspectorName, value);

    public string? InspectorName { get; }

    public override bool Holds(object owner) => Is(owner, _sourceField, _value);
}

/// <summary>Two members must be there, or on.</summary>
public sealed class ShowAttribute2(string sourceField1, string sourceField2, string? inspectorName = null) : ShowCondition
{
    public string? InspectorName => inspectorName;

    public override bool Holds(object owner) => Is(owner, sourceField1, null) && Is(owner, sourceField2, null);
}

/// <summary>Set back under the member that it depends on.</summary>
public sealed class ConditionalShow : ShowCondition
{
    private readonly string _sourceField;
    private readonly object? _value;

    public ConditionalShow(string sourceField) => _sourceField = sourceField;
    public ConditionalShow(string sourceField, bool value) => (_sourceField, _value) = (sourceField, value);
    public ConditionalShow(string sourceField, int value) => (_sourceField, _value) = (sourceField, value);
    /// <summary>
    /// Compared with Equals on boxed values: 1f matches a float source of 1, but not an int source
    /// of 1.
    /// </summary>
    public ConditionalShow(string sourceField, float value) => (_sourceField, _value) = (sourceField, value);
    /// <summary>
    /// Two strings mean source and value here, unlike in ShowAttribute.
    /// </summary>
    public ConditionalShow(string sourceField, string value, int indent = 1) => (_sourceField, _value, Indent) = (sourceField, value, indent);

    public int Indent { get; }

    public override bool Holds(object owner) => Is(owner, _sourceField, _value);
}

/// <summary>A method of the object decides.</summary>
public sealed class CheckShowAttribute(string methodName) : ShowCondition
{
    /// <summary>
    /// Whatever is not a bool that is true, null included, hides the member.
    /// </summary>
    public override bool Holds(object owner) => owner.InvokeMethod(methodName) is true;
}
