namespace WildFive;

/// <summary>Tells an inspector for developers how to show a member. The game itself reads no marker.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public abstract class PropertyAttribute : Attribute;

/// <summary>A line before the member, where a section begins. Pixels; -1 is the full width.</summary>
public sealed class InspectorLine(float width, float height = 1) : PropertyAttribute
{
    public InspectorLine(float height = 1) : this(-1, height) { }

    public float Width => width;
    public float Height => height;
}

/// <summary>A label in place of the member's name: the text itself, or what the method says whose name begins with "Get".</summary>
public sealed class InspectorName(string s) : PropertyAttribute
{
    private readonly bool _isMethod = s.StartsWith("Get", StringComparison.Ordinal);

    public string? Name => _isMethod ? null : s;
    public string? MethodName => _isMethod ? s : null;
}

/// <summary>A button that calls a method of the object.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class InspectorButton(string methodName, float buttonWidth = 80) : PropertyAttribute
{
    public string MethodName => methodName;
    public float ButtonWidth => buttonWidth; // px
}

/// <summary>Calls a method of the object when the member has changed.</summary>
public sealed class CheckChangeAttribute(string methodName) : PropertyAttribute
{
    public string MethodName => methodName;
}
