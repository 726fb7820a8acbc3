using System.Globalization;

namespace WildFive;

/// <summary>Reads the short texts of saved records: "[a:1,b:2]".</summary>
public static partial class JsonHelper
{
    /// <summary>The default, when the key is missing or no number.</summary>
    public static int GetInt(string text, string key, int missing)
    {
        foreach (var pair in text.Trim('[', ']').Split(','))
            if (pair.Split(':') is [var name, var value] && name == key && int.TryParse(value, NumberStyles.Integer, CultureInfo.InvariantCulture, out var number)) return number;
        return missing;
    }
}
