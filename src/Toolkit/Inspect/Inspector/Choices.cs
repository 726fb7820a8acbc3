using System.Reflection;

namespace WildFive;

/// <summary>Labels for the elements of an array: its own name, the names of an enumeration, or a prefix with a number.</summary>
public sealed class ElementAttribute : PropertyAttribute
{
    public ElementAttribute() { }
    public ElementAttribute(Type enumType) => (EnumType, Kind) = (enumType, NameType.EnumName);
    public ElementAttribute(string prefix) => (Prefix, Kind) = (prefix, NameType.Prefix);

    public enum NameType { ArrayName, EnumName, Prefix }

    public NameType Kind { get; }
    public Type? EnumType { get; }
    public string? Prefix { get; }

    /// <summary>None when the array's own name is enough.</summary>
    public string? NameOf(int index) => Kind switch
    {
        NameType.EnumName => Enum.GetName(EnumType!, index),
        NameType.Prefix => $"{Prefix} {index + 1}",
        _ => null,
    };
}

/// <summary>A fixed list to choose from.</summary>
public sealed class EnumAttribute(params string[] names) : PropertyAttribute
{
    public EnumAttribute(string prefix, int count) : this([.. Enumerable.Range(1, count).Select(number => $"{prefix} {number}")]) { }

    public string[] Names => names;
}

/// <summary>Several values of an enumeration at once.</summary>
public sealed class EnumFlags : PropertyAttribute;

/// <summary>
/// A list to choose from that the object itself knows: a member whose name begins with an underscore, a method, or a static method of some class.
/// </summary>
public sealed class RuntimeEnumAttribute : PropertyAttribute
{
    public RuntimeEnumAttribute(string source) : this(source,
        source == "" ? EnumSourceType.None : source[0] == '_' ? EnumSourceType.Property : EnumSourceType.Method) { }

    public RuntimeEnumAttribute(string source, EnumSourceType sourceType)
    {
        SourceType = sourceType == EnumSourceType.StaticMethod ? EnumSourceType.Method : sourceType;
        if (sourceType == EnumSourceType.Property) SourceField = source;
        else if (sourceType != EnumSourceType.None) MethodName = source;
    }

    public RuntimeEnumAttribute(Type classType, string staticMethodName) =>
        (MethodInfo, SourceType) = (classType.GetMethod(staticMethodName,
            BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Static | BindingFlags.Instance), EnumSourceType.StaticMethod);

    public enum EnumSourceType { None, Property, Method, StaticMethod }

    public EnumSourceType SourceType { get; }
    public string? SourceField { get; }
    public string? MethodName { get; }
    public MethodInfo? MethodInfo { get; }

    /// <summary>None when there is no such member or method.</summary>
    public string[]? Read(object owner) => SourceType switch
    {
        EnumSourceType.Property => owner.GetType().GetField(SourceField!, BindingFlags.Instance | BindingFlags.NonPublic)?.GetValue(owner),
        EnumSourceType.Method => owner.InvokeMethod(MethodName!),
        EnumSourceType.StaticMethod => MethodInfo?.Invoke(owner, null),
        _ => null,
    } as string[];
}

/// <summary>A time of hours, minutes and seconds.</summary>
public sealed class TimeAttribute(string? name = null) : PropertyAttribute
{
    public string? Name => name;
}

/// <summary>Switches for members in one row.</summary>
/// <param name="propertyNames">Each member, then its label.</param>
public sealed class ToggleAttribute(string name, params string[] propertyNames) : PropertyAttribute
{
    public string Name => name;
    public string[] Properties { get; } = [.. propertyNames.Chunk(2).Where(static pair => pair.Length == 2).Select(static pair => pair[0])];
    public string[] Names { get; } = [.. propertyNames.Chunk(2).Where(static pair => pair.Length == 2).Select(static pair => pair[1])];
}

/// <summary>Keeps both ends of a <see cref="RangedFloat"/> within bounds.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MinMaxRangeAttribute(float min, float max) : Attribute
{
    public float Min { get; set; } = min;
    public float Max { get; set; } = max;
}

/// <summary>The same for a <see cref="RangedInt"/>.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class MinMaxRangeIntAttribute(int min, int max) : Attribute
{
    public int Min { get; set; } = min;
    public int Max { get; set; } = max;
}
