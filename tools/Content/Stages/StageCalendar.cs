/*
 * Numbers the beginnings and ends of areas and waves, so that whether a piece is there can be told
 * by comparing integers. The constructor walks the stage once, in order; after that the table is
 * only read, by the indexer for a line and by TimeOf for the triggers that a piece names.
 */
namespace WildFive.Content;

/// <summary>The moments of a stage in their order: each area and each wave begins and ends once.</summary>
internal sealed class StageCalendar
{
    public const int Always = int.MaxValue;

    private readonly Dictionary<(MapTriggerType, string), int> _moments = [];

    public StageCalendar(StageFile stage)
    {
        foreach (var area in stage.Areas)
        {
            Add(MapTriggerType.AreaStarted, area);
            foreach (var wave in area.Inside.Where(static piece => piece.Kind.Name == "wave"))
            {
                Add(MapTriggerType.WaveStarted, wave);
                Add(MapTriggerType.WaveFinished, wave);
            }
            Add(MapTriggerType.AreaFinished, area);
        }
    }

    public int this[MapTriggerType type, StageLine line] => _moments[(type, NameOf(line))];

    /// <summary>From when until when a piece is there; a laser: burns without a rest.</summary>
    public (int Since, int Until) TimeOf(StageLine piece)
    {
        var isThere = piece.Kind.Name == "laser" ? piece.Get<LaserState>("state") == LaserState.On : !piece.Get<bool>("asleep");
        // Until is the first moment without the piece. Asleep, woken at moment 2 and bound to an
        // area that finishes at 4, it gets (2, 4); asleep with nothing to wake it, it gets Always
        // twice and is never there.
        var (since, until) = (isThere ? 0 : Always, Always);
        if (piece.Get<string>("on") is { Length: > 0 } on)
        {
            var moment = _moments[(Enum.Parse<MapTriggerType>(on), piece.Get<string>("on.of"))];
            if (piece.Get<TriggerActionType>("on.do") != TriggerActionType.Active) until = moment;
            else if (!isThere) since = moment;
        }
        if (piece.Get<string>("until") is { Length: > 0 } area) until = Math.Min(until, _moments[(MapTriggerType.AreaFinished, area)]);
        return (since, until);
    }

    private static string NameOf(StageLine line) => line.Name != "" ? line.Name : $"line {line.Number}";

    /// <summary>
    /// Count is read before the entry goes in: an area with one wave gets 1 to 4, and 0 lies before
    /// everything.
    /// </summary>
    private void Add(MapTriggerType type, StageLine line) => _moments[(type, NameOf(line))] = _moments.Count + 1;
}
