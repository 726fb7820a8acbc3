/*
 * Reads numbers, flags, colours and lists from texts and writes some of them back. The number and
 * flag readers use TryParse, so null, malformed text and whole numbers out of range end in the
 * default rather than an exception. ToString2 and ToColor share one form, red, green, blue and
 * opacity between commas, and must change together. ToDisplayName sorts characters with GetType
 * and starts a new word where the kind changes.
 */
using System.Globalization;
using System.Text;

namespace WildFive;

// Texts. What cannot be read gives the caller's default; no format depends on the system's language.
public static partial class ExtensionMethods
{
    public enum CharacterType { Digit, Upper, Lower, Symbol }

    public const char LineSeparator = '\n';
    public static readonly char[] ColumnSeparator = [' ', '\t'], ArraySeparator = [','];

    /// <summary>
    /// Knows ASCII letters and digits only; an accented letter is a Symbol, so ToDisplayName drops
    /// it and begins a new word after it.
    /// </summary>
    public static CharacterType GetType(char c) => c switch
    {
        >= '0' and <= '9' => CharacterType.Digit,
        >= 'A' and <= 'Z' => CharacterType.Upper,
        >= 'a' and <= 'z' => CharacterType.Lower,
        _ => CharacterType.Symbol,
    };

    public static int ToInt(this string? s, int defaultValue) =>
        int.TryParse(s, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
    public static long ToLong(this string? s, long defaultValue) =>
        long.TryParse(s, NumberStyles.Integer, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
    /// <summary>
    /// The decimal sign is a point and no thousands separators are accepted: "1.5e3" reads 1500,
    /// while "1,5" gives the default.
    /// </summary>
    public static float ToFloat(this string? s, float defaultValue) =>
        float.TryParse(s, NumberStyles.Float, CultureInfo.InvariantCulture, out var value) ? value : defaultValue;
    public static bool ToBool(this string? s, bool defaultValue) => bool.TryParse(s, out var value) ? value : defaultValue;

    /// <summary>"1 star", "3 stars".</summary>
    public static string Append(this int n, string suffix) => n > 1 ? $"{n} {suffix}s" : $"{n} {suffix}";

    /// <summary>"1 500": the last three digits stand apart.</summary>
    public static string ToPriceString(this int value) => value < 1000 ? $"{value}" : $"{value / 1000} {value % 1000:000}";

    public static string ToBinaryString(this int value, int minLength)
    {
        // Values of 0 or less add no digits of their own, so only the padding shows. 5 with a
        // length of 8 gives "00000101".
        var digits = (value > 0 ? value.ToString("b") : "").PadLeft(minLength, '0');
        // A positive int has at most 31 binary digits, so this cuts off nothing but padding, when
        // minLength is above 32.
        return digits.Length > 32 ? digits[^32..] : digits;
    }

    public static string[] ToLines(this string s, bool removeEmptyEntries) => s.Split(LineSeparator, Options(removeEmptyEntries));
    /// <summary>
    /// Each blank or tab separates by itself: two in a row leave an empty column between them
    /// unless empty entries are removed.
    /// </summary>
    public static string[] ToColumns(this string s, bool removeEmptyEntries) => s.Split(ColumnSeparator, Options(removeEmptyEntries));
    /// <summary>
    /// Removes blanks inside a piece as well as around it: "a b, c" split at commas gives "ab" and
    /// "c". Tabs stay.
    /// </summary>
    public static string[] ToColumns(this string s, char[] separators) => s.Split(separators).Select(piece => piece.Replace(" ", "")).ToArray();
    public static string[] ToArray(this string s) => s.Split(ArraySeparator);

    /// <summary>
    /// Exact, so null and "" differ here, while the overload with trim treats them as equal
    /// whichever way trim is set.
    /// </summary>
    public static bool IsEquals(this string? s1, string? s2) => s1 == s2;

    /// <summary>A missing text equals an empty one.</summary>
    public static bool IsEquals2(this string? s1, string? s2) => (s1 ?? "") == (s2 ?? "");
    public static bool IsEquals(this string? s1, string? s2, bool trim) => trim ? s1.SafeTrim() == s2.SafeTrim() : s1.IsEquals2(s2);
    public static bool IsEmpty(this string? s) => string.IsNullOrWhiteSpace(s);
    public static string SafeTrim(this string? s) => s?.Trim() ?? "";

    public static string ToString2(this Colour colour) => FormattableString.Invariant($"{colour.R:G7},{colour.G:G7},{colour.B:G7},{colour.A:G7}");

    /// <summary>What is missing counts as 1, so an empty text is white.</summary>
    public static Colour ToColor(this string s)
    {
        var shares = s.ToArray();
        // Unreadable shares count as 1 like missing ones: "0.5" gives a red of 0.5 and 1 for the
        // rest, opacity included.
        return new(shares.HardGet(0).ToFloat(1), shares.HardGet(1).ToFloat(1), shares.HardGet(2).ToFloat(1), shares.HardGet(3).ToFloat(1));
    }

    /// <summary>An identifier as words: "player2Level" reads "Player 2 Level".</summary>
    public static string ToDisplayName(this string? s)
    {
        if (string.IsNullOrEmpty(s)) return "";
        var start = 0;
        while (start < s.Length && GetType(s[start]) == CharacterType.Symbol) start++;
        // Nothing but symbols gives an empty name, and so does a single character after leading
        // symbols: "_x" gives "", but "x" gives "X".
        if (start == s.Length || (start > 0 && start == s.Length - 1)) return "";

        var name = new StringBuilder().Append(char.ToUpperInvariant(s[start]));
        var running = GetType(s[start]);
        foreach (var c in s.AsSpan(start + 1))
        {
            var kind = GetType(c);
            // A small letter after a capital continues the word, which keeps "Level" whole.
            // Capitals in a row are one kind and run on into the small letters after them: "HPBar"
            // reads "Hpbar".
            var goesOn = kind == running || (running == CharacterType.Upper && kind == CharacterType.Lower);
            // Must be set before symbols are skipped: the symbol then counts as the last kind, so
            // the next letter opens a word and "max_speed" reads "Max Speed". Otherwise it would
            // read "Maxspeed".
            running = kind;
            if (kind == CharacterType.Symbol) continue;
            if (goesOn) name.Append(char.ToLowerInvariant(c));
            else name.Append(' ').Append(char.ToUpperInvariant(c));
        }
        return name.ToString();
    }

    /// <summary>Calls an operation without arguments by its name. Names come from code, never from content.</summary>
    public static object? InvokeMethod(this object target, string name)
    {
        const System.Reflection.BindingFlags any = System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.Static
            | System.Reflection.BindingFlags.Public | System.Reflection.BindingFlags.NonPublic;
        // The empty list picks the overload without parameters. Null comes back when there is no
        // such method, but also when the method returns nothing. Private methods of a base class
        // and inherited static ones are not found with these flags, and what the method throws
        // arrives wrapped in a TargetInvocationException.
        return target.GetType().GetMethod(name, any, [])?.Invoke(target, null);
    }

    private static StringSplitOptions Options(bool removeEmptyEntries) => removeEmptyEntries ? StringSplitOptions.RemoveEmptyEntries : StringSplitOptions.None;
}
