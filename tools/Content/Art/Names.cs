using System.Globalization;
using System.Text.RegularExpressions;

namespace WildFive.Content.Art;

internal static partial class Names
{
    /// <summary>From the way drawings write names to a member of the game: <c>ice-wizard</c> is <c>IceWizard</c>.</summary>
    public static string Member(string name) =>
        string.Concat(name.Split('-', '_').Where(word => word != "").Select(word => char.ToUpperInvariant(word[0]) + word[1..]));

    public static bool IsMember(string name) => MemberName().IsMatch(name);

    public static string Number(double number) => number.ToString("0.###", CultureInfo.InvariantCulture);

    [GeneratedRegex(@"^[A-Z][A-Za-z0-9]*(\.[A-Za-z0-9]+)?$")]
    private static partial Regex MemberName();
}
