/*
 * Turns the stage lines "summoner" and "summonpoint" into nodes. A summoner is handed back and
 * also kept in _summoner, because the summonpoints that follow hang themselves under it. The order
 * of the lines therefore matters: a summonpoint with no summoner before it throws.
 */
namespace WildFive;

// Where bosses fight. Each boss has his own arena around the box that begins his fight.
public sealed partial class StageBuilder
{
    private Node? _summoner; // of the present area

    private Node? Arena(StageLine piece)
    {
        var place = Place(piece.Numbers[0], piece.Numbers[1]);
        switch (piece.Kind.Name)
        {
            case "summoner":
                return _summoner = new("Summoner", at: place)
                {
                    new BossSummon { MaxSummon = piece.Get<int>("most"), EnemySummons = [.. ItemsOf(piece.Get<string>("minions"), static (EnemyType type, int level, int amount) => new EnemySummon(type, level, amount))] },
                };
            case "summonpoint":
                (_summoner ?? throw new InvalidDataException($"Line {piece.Number}: a summonpoint needs its summoner before it"))
                    .Add(new Node("SummonPoint", at: place - Place(0, 0) - _summoner.LocalPosition) { new EnemySpawner(piece.Get<EnemyType>("only")) });
                // The point already hangs under its summoner, so no node is handed back.
                return null;
            default:
                return null;
        }
    }
}
