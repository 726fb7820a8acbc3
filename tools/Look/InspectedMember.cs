/*
 * Shows one property or field through reflection and lets it be changed, with controls chosen by
 * the value's type and the member's marker attributes. Of collects the members of an object, and
 * Show draws one of them: it reads Value, passes it through Edit in a panel row, and writes the
 * result back only if it differs. The Edit methods draw and return the new value in one go, so a
 * value without controls must come back unchanged. Writing goes through the setter of Value, which
 * also tells the owner.
 */
using System.Globalization;
using System.Numerics;
using System.Reflection;

namespace WildFive.Look;

/// <summary>A value of an object with the controls that its markers ask for.</summary>
internal sealed class InspectedMember(object owner, MemberInfo member)
{
    private const float LabelWidth = 240, IndentWidth = 20; // px

    private static readonly PanelStyle _label = PanelStyle.Box with { Width = LabelWidth }, _value = PanelStyle.Box with { Width = 90 };

    /// <summary>
    /// InspectorName comes first, with its fixed name or else the result of a method of the owner,
    /// which runs at every read. Then come ShowAttribute, ShowAttribute2 and TimeAttribute, and
    /// last the member's own name.
    /// </summary>
    public string Label => Marker<InspectorName>() is { } name ? name.Name ?? $"{owner.InvokeMethod(name.MethodName!)}"
        : Marker<ShowAttribute>()?.InspectorName ?? Marker<ShowAttribute2>()?.InspectorName ?? Marker<TimeAttribute>()?.Name ?? member.Name;

    /// <summary>
    /// Several conditions must all hold; a member without any is shown, as All is true for an empty
    /// list.
    /// </summary>
    public bool IsShown => member.GetCustomAttributes<ShowCondition>().All(condition => condition.Holds(owner));

    /// <summary>Values of its own, which it only groups.</summary>
    public object? Nested =>
        Value is { } value and not (Component or Array or Delegate) && value.GetType() is { IsClass: true, Namespace: "WildFive" } ? value : null;

    /// <summary>
    /// SetMethod also finds a setter that is not public, so such a property can be changed here
    /// too.
    /// </summary>
    private bool CanWrite => member is PropertyInfo { SetMethod: not null } or FieldInfo { IsInitOnly: false };

    private object? Value
    {
        get
        {
            try
            {
                return member is PropertyInfo property ? property.GetValue(owner) : ((FieldInfo)member).GetValue(owner);
            }
            catch (TargetInvocationException fault) // some can't be asked yet
            {
                // The exception's type name stands in as the value. Edit treats it as text and
                // returns it unchanged, so it isn't written back.
                return fault.InnerException?.GetType().Name;
            }
        }
        set
        {
            if (member is PropertyInfo property) property.SetValue(owner, value);
            else ((FieldInfo)member).SetValue(owner, value);
            // The value is already set when these two run, so both see the new one.
            if (Marker<CheckChangeAttribute>() is { } check) owner.InvokeMethod(check.MethodName);
            owner.InvokeMethod("OnValidate");
        }
    }

    /// <summary>What the game's own classes declare, and fields only where they are marked.</summary>
    public static InspectedMember[] Of(object owner)
    {
        // Properties must be public, while fields may be private but need a PropertyAttribute or
        // one derived from it. Indexers are left out, since GetValue is called without an index.
        const BindingFlags own = BindingFlags.Instance | BindingFlags.Public, any = own | BindingFlags.NonPublic;
        var type = owner.GetType();
        return [.. type.GetProperties(own)
            .Where(static p => p.CanRead && p.GetIndexParameters().Length == 0 && p.DeclaringType!.Assembly != typeof(Component).Assembly).Concat<MemberInfo>(
            type.GetFields(any).Where(static f => f.IsDefined(typeof(PropertyAttribute)))).Select(found => new InspectedMember(owner, found))];
    }

    public void Show()
    {
        // A negative width asks for a wide line: -1 gives Width 0 and Wide true. The line is drawn
        // before the member, whatever kind that is.
        if (Marker<InspectorLine>() is { } line)
            Panel.Box("", PanelStyle.Box with { Height = line.Height, Width = Math.Max(line.Width, 0), Wide = line.Width < 0, Padding = Vector2.Zero });
        // A button takes the place of the value, which is then neither read nor shown.
        if (Marker<InspectorButton>() is { } button)
        {
            if (Panel.Button(button.MethodName, PanelStyle.Button with { Width = button.ButtonWidth })) owner.InvokeMethod(button.MethodName);
            return;
        }
        if (Marker<ToggleAttribute>() is { } switches)
        {
            ShowSwitches(switches);
            return;
        }
        var before = Value;
        var after = before;
        Panel.Row(() =>
        {
            if (Marker<ConditionalShow>() is { Indent: > 0 } set) Panel.Gap(set.Indent * IndentWidth);
            Panel.Label(Label, _label);
            // This switch belongs to the whole panel, so it is turned on again within the row;
            // otherwise the controls of later members would be disabled as well.
            Panel.Enabled = CanWrite;
            after = Edit(before);
            Panel.Enabled = true;
        });
        // An edited array is still the same object, so it counts as equal here and isn't assigned.
        if (CanWrite && !Equals(before, after)) Value = after;
    }

    private void ShowSwitches(ToggleAttribute switches) => Panel.Row(() =>
    {
        Panel.Label(switches.Name, _label);
        for (var i = 0; i < switches.Properties.Length; i++)
        {
            // Properties and Names belong together by index. Each switch gets a member of its own,
            // so that a change goes through the setter of Value with its calls to the owner.
            // GetProperty finds public properties only.
            var other = new InspectedMember(owner, owner.GetType().GetProperty(switches.Properties[i])!);
            if (Panel.Toggle(other.Value is true, switches.Names[i]) != other.Value is true) other.Value = other.Value is not true;
        }
    });

    private T? Marker<T>() where T : Attribute => member.GetCustomAttribute<T>();

    /// <summary>
    /// The order of the cases matters: a marked int, float or enum has to come before the plain one
    /// of its type. With three names, a click at index 2 gives (2 + 1) % 3 = 0. A plain int moves
    /// by about a tenth but at least by 1: 57 by 6, and 3 by 1.
    /// </summary>
    private object? Edit(object? value) => value switch
    {
        bool isOn => Panel.Toggle(isOn, ""),
        int index when ChoicesOf() is { Length: > 0 } names => Panel.Button(names.Get(index)!) ? (index + 1) % names.Length : index,
        int number => (int)MathF.Round(EditNumber(number, Math.Max(1, MathF.Round(Math.Abs(number) / 10f)))),
        float seconds when Marker<TimeAttribute>() != null => EditNumber(seconds, 60, $@"{TimeSpan.FromSeconds(seconds):h\:mm\:ss}"),
        float number => EditNumber(number),
        Enum flags when Marker<EnumFlags>() != null => EditFlags(flags),
        Enum choice => Panel.Button(choice.ToString()) ? Next(choice) : choice,
        RangedFloat range => EditRange(range, Marker<MinMaxRangeAttribute>()),
        RangedInt range => EditRange(range, Marker<MinMaxRangeIntAttribute>()),
        Vector2 point => new Vector2(EditNumber(point.X), EditNumber(point.Y)),
        Vector3 point => new Vector3(EditNumber(point.X), EditNumber(point.Y), point.Z),
        Array { Length: > 0 } array => EditElements(array),
        _ => ShowText(value),
    };

    private string[]? ChoicesOf()
    {
        // Fixed names win over those read from the owner. Without either marker the result is
        // null, and Edit treats the int as a number.
        if (Marker<EnumAttribute>() is { } fixedNames) return fixedNames.Names;
        return Marker<RuntimeEnumAttribute>() is { } names ? names.Read(owner) : null;
    }

    private static object? ShowText(object? value)
    {
        Panel.Label(Convert.ToString(value, CultureInfo.InvariantCulture) ?? "", PanelStyle.Box);
        return value;
    }

    private static float EditNumber(float value, float? step = null, string? text = null)
    {
        // Without a given step it is a tenth, rounded to two places, but at least 0.05 so that 0
        // can be left: 3 moves by 0.3, and 0 by 0.05. It is worked out before the buttons, so both
        // use the same one.
        var change = step ?? Math.Max(0.05f, MathF.Round(Math.Abs(value) / 10, 2));
        if (Panel.Button("-")) value -= change;
        Panel.Label(text ?? value.ToString("0.###", CultureInfo.InvariantCulture), _value);
        if (Panel.Button("+")) value += change;
        return value;
    }

    private static Enum Next(Enum choice)
    {
        var all = Enum.GetValues(choice.GetType());
        // The last value is followed by the first. For a value that the enum doesn't declare
        // IndexOf gives -1, which also leads to the first.
        return (Enum)all.GetValue((Array.IndexOf(all, choice) + 1) % all.Length)!;
    }

    private static object EditFlags(Enum flags)
    {
        var value = Convert.ToInt64(flags);
        foreach (Enum flag in Enum.GetValues(flags.GetType()))
        {
            var bit = Convert.ToInt64(flag);
            // Only names for a single bit get a switch; zero and combinations are passed over. A
            // click flips that bit alone: 5 with flag 4 becomes 5 ^ 4 = 1.
            if (BitOperations.PopCount((ulong)bit) == 1 && Panel.Toggle((value & bit) != 0, flag.ToString()) != ((value & bit) != 0)) value ^= bit;
        }
        return Enum.ToObject(flags.GetType(), value);
    }

    private static RangedFloat EditRange(RangedFloat range, MinMaxRangeAttribute? bounds)
    {
        float min = EditNumber(range.Min), max = EditNumber(range.Max);
        if (bounds != null) (min, max) = (Math.Clamp(min, bounds.Min, bounds.Max), Math.Clamp(max, bounds.Min, bounds.Max));
        // Keeps Min from exceeding Max. From 2 to 2, raising the lower end leaves it at 2, while
        // lowering the upper end to 1.8 takes the lower one along.
        return new(Math.Min(min, max), max);
    }

    private static RangedInt EditRange(RangedInt range, MinMaxRangeIntAttribute? bounds)
    {
        // A fixed step of 1 keeps the numbers whole, so the casts cut nothing off.
        int min = (int)EditNumber(range.Min, 1), max = (int)EditNumber(range.Max, 1);
        if (bounds != null) (min, max) = (Math.Clamp(min, bounds.Min, bounds.Max), Math.Clamp(max, bounds.Min, bounds.Max));
        return new(Math.Min(min, max), max);
    }

    // In place: the array stays the same.
    private Array EditElements(Array array)
    {
        Panel.Column(() =>
        {
            for (var i = 0; i < array.Length; i++)
            {
                // The lambda would capture the loop variable itself, which moves on; this copy
                // stays with its row.
                var index = i;
                Panel.Row(() =>
                {
                    Panel.Label(Marker<ElementAttribute>()?.NameOf(index) ?? $"{index}", PanelStyle.Box);
                    // Elements go through the same Edit, so the markers on the array also choose
                    // the controls for each element.
                    var (before, after) = (array.GetValue(index), Edit(array.GetValue(index)));
                    if (!Equals(before, after)) array.SetValue(after, index);
                });
            }
        });
        return array;
    }
}
