/*
 * Builds the arenas of the bosses with their triggers, falling stones and summoners from the lines
 * of a stage. Later lines lean on earlier ones through fields: a summonpoint needs _summoner, and
 * the stones are placed about the _arenaMiddle that Arena has set. A method returns null when its
 * node already hangs under another one.
 */
using System.Numerics;

namespace WildFive;

// Where bosses fight. Each boss has his own arena around the box that begins his fight.
public sealed partial class StageBuilder
{
    // Of the present area
    private Node? _summoner, _fallingStones;
    private Vector3 _arenaMiddle; // about which the stones are mirrored

    private Node Summoner(StageLine piece)
    {
        var minions = ItemsOf(piece, "minions", static (EnemyType type, int level, int amount) => new EnemySummon(type, level, amount));
        return _summoner = At(piece, new BossSummon { MaxSummon = piece.Get<int>("most"), EnemySummon = [.. minions] });
    }

    private Node? SummonPoint(StageLine piece)
    {
        if (_summoner == null) throw new InvalidDataException($"Line {piece.Number}: a summonpoint needs its summoner before it");
        var point = At(piece, new EnemySpawner(piece.Get<EnemyType>("only")) { AppearType = EnemyAppearType.Effect });
        // The point becomes a child of the summoner, so the summoner's position is taken off
        // before it is added.
        point.LocalPosition -= Place(0, 0) + _summoner.LocalPosition;
        _summoner.Add(point);
        return null;
    }

    private Node Arena(StageLine piece)
    {
        Atlas.Current.Expect("Bosses");
        if (piece.Get<EnemyType>("boss") == EnemyType.IceWizard) return IceHall(piece);
        var arena = At(piece);
        // The middle is that of the collider, not the arena's own position. An IceWizard has left
        // for IceHall before this line.
        _arenaMiddle = arena.LocalPosition + new Vector3(arena.AddCollider(BoxOf(piece.Numbers, arena.LocalPosition)).Offset, 0);
        arena.Add(TriggerOf(piece));
        return arena;
    }

    private Node? FallingStone(StageLine piece)
    {
        // Only the first stone returns the common parent; for later ones it is there already, and
        // null is returned. Each stone is placed relative to the middle of the arena.
        var isFirst = _fallingStones == null;
        _fallingStones ??= new("FallingStones", at: _arenaMiddle) { new BossStone() };
        _fallingStones.Add(Templates.FallingStone(Place(piece.Numbers[0], piece.Numbers[1]) - _arenaMiddle, piece.Get<float>("delay")));
        return isFirst ? _fallingStones : null;
    }

    // Where the picture goes when the hero comes into the arena.
    private (Vector2 Point, float Speed) FocusOf(StageLine piece)
    {
        var numbers = NumbersOf(piece.Get<string>("focus"));
        var point = Place(numbers[0], numbers[1]);
        return (new(point.X, point.Y), piece.Get<float>("focusSpeed") * W);
    }

    private Component TriggerOf(StageLine piece)
    {
        // Read before the boss is looked at, so a Gorilla or Cat passes through here too, though
        // his trigger takes neither value.
        var (focus, speed) = FocusOf(piece);
        return piece.Get<EnemyType>("boss") switch
        {
            EnemyType.Rhino => new RhinoTrigger { CameraFocusPoint = focus, CameraFocusSpeed = speed },
            EnemyType.RhinoKnight => new RhinoTrigger
            {
                CameraFocusPoint = focus, CameraFocusSpeed = speed, Elevator = Templates.Elevator.Copy(_children).Get<Elevator>(),
            },
            EnemyType.Gorilla or EnemyType.Cat => new GorillaTrigger(),
            var boss => throw new InvalidDataException($"Line {piece.Number}: there is no arena for {boss}"),
        };
    }
}
