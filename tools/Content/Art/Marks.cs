using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace WildFive.Content.Art;

/// <summary>What the game must know of a drawing stands in its <c>data-</c> attributes.</summary>
internal static class Marks
{
    private const string Prefix = "data-";

    public static string? Mark(this XElement element, string name) => element.Attribute(Prefix + name)?.Value;

    public static bool IsMark(XAttribute attribute) => attribute.Name.LocalName.StartsWith(Prefix, StringComparison.Ordinal);

    /// <summary>As the index has them, without those that are written elsewhere.</summary>
    public static string ForIndex(IEnumerable<XAttribute> attributes, params string[] without) => string.Join(' ', attributes
        .Where(a => IsMark(a) && !without.Contains(a.Name.LocalName[Prefix.Length..]))
        .Select(a => $"{a.Name.LocalName[Prefix.Length..]}={string.Join(',', Words(a.Value))}"));

    /// <summary>What an attribute of this name says, with blanks or commas between the numbers.</summary>
    public static double[] Numbers(XObject at, string name, string? text, int count)
    {
        var words = Words(text ?? "");
        var numbers = new double[count];
        for (var i = 0; i < count; i++)
            if (words.Length != count || !double.TryParse(words[i], NumberStyles.Float, CultureInfo.InvariantCulture, out numbers[i]))
                throw new DrawingException(at, $"{name}=\"{text}\" should be {(count == 1 ? "a number" : $"{count} numbers")}");
        return numbers;
    }

    public static int Line(this XObject at) => at is IXmlLineInfo info && info.HasLineInfo() ? info.LineNumber : 1;

    private static string[] Words(string text) => text.Split([' ', ',', '\n', '\t'], StringSplitOptions.RemoveEmptyEntries);
}

internal sealed class DrawingException(XObject at, string text) : Exception(text)
{
    public int Line { get; } = at.Line();
}
