/*
 * Checks levels and lists that are plain numbers and text to the stage format. CheckWords is
 * called for each piece and picks the checks by its kind and options; CheckList takes a list apart
 * and hands foes on to CheckLevel, which also checks the level of a foe placed directly.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace WildFive.Content;

// What is written as it should be, and yet would fail in play.
public sealed partial class StagePlan
{
    private void CheckWords(StageLine line)
    {
        if (line.Kind.IsEnemy) CheckLevel(line, line.Kind, line.Get<int>("level"));
        foreach (var option in line.Kind.Keys)
            if (option is "item" or "items") CheckList(line, option, Enum.GetNames<ItemType>());
            else if (option == "minions") CheckList(line, option, Enum.GetNames<EnemyType>());
    }

    private void CheckLevel(StageLine line, PieceKind foe, int level)
    {
        if (level < 1 || level > foe.Levels) Fault(line, $"there is no '{foe.Name}' of level {level}, only 1{(foe.Levels > 1 ? $" to {foe.Levels}" : "")}");
    }

    private void CheckList(StageLine line, string option, IEnumerable<string> names)
    {
        var kinds = names.Where(static name => name != "None").ToArray();
        foreach (var word in line.Get<string>(option).Split(',', StringSplitOptions.RemoveEmptyEntries))
        {
            var match = KindLevelAmount().Match(word);
            var kind = match.Groups[1].Value;
            // A word that doesn't match leaves the group empty, and no kind has an empty name, so
            // this one test catches both bad form and unknown kinds.
            if (!kinds.Contains(kind)) Fault(line, $"{option}={word} should be kind:level x amount (as Coin:1x5 or Wolf:1x2), of {string.Join(", ", kinds)}");
            else if (PieceKinds.All.TryGetValue(kind.ToLowerInvariant(), out var foe) && foe.IsEnemy)
                CheckLevel(line, foe, int.Parse(match.Groups[2].ValueSpan, CultureInfo.InvariantCulture));
        }
    }

    [GeneratedRegex("^([A-Za-z]+):([0-9]+)x([0-9]+)$")]
    private static partial Regex KindLevelAmount();
}
