using System.Globalization;
using System.Numerics;

namespace WildFive;

// Where bosses fight. Each boss has his own arena around the box that begins his fight.
public sealed partial class StageBuilder
{
    // Of the present area
    private Node? _summoner, _fallingStones;
    private Vector3 _arenaMiddle; // about which the stones are mirrored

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
                    .Add(new Node("SummonPoint", at: place - Place(0, 0) - _summoner.LocalPosition) { new EnemySpawner(piece.Get<EnemyType>("only")) { AppearType = EnemyAppearType.Effect } });
                return null;
            case "arena" when piece.Get<EnemyType>("boss") == EnemyType.IceWizard:
                return IceHall(piece);
            case "arena":
                var arena = new Node("Arena", at: place);
                _arenaMiddle = place + new Vector3(arena.AddCollider(BoxOf(piece.Numbers, place)).Offset, 0);
                arena.Add(TriggerOf(piece));
                return arena;
            case "fallingstone":
                var isFirst = _fallingStones == null;
                _fallingStones ??= new("FallingStones", at: _arenaMiddle) { new BossStone() };
                _fallingStones.Add(Templates.FallingStone(place - _arenaMiddle, piece.Get<float>("delay")));
                return isFirst ? _fallingStones : null;
            default:
                return null;
        }
    }

    // Where the picture goes when the hero comes into the arena.
    private (Vector2 Point, float Speed) FocusOf(StageLine piece)
    {
        var numbers = piece.Get<string>("focus").Split(' ').Select(static number => float.Parse(number, NumberStyles.Float, CultureInfo.InvariantCulture)).ToArray();
        var point = Place(numbers[0], numbers[1]);
        return (new(point.X, point.Y), piece.Get<float>("focusSpeed") * W);
    }

    private Component TriggerOf(StageLine piece)
    {
        var (focus, speed) = FocusOf(piece);
        return piece.Get<EnemyType>("boss") switch
        {
            EnemyType.Rhino => new RhinoTrigger { CameraFocusPoint = focus, CameraFocusSpeed = speed },
            EnemyType.RhinoKnight => new RhinoTrigger { CameraFocusPoint = focus, CameraFocusSpeed = speed, Elevator = Templates.Elevator.Copy(_children).Get<Elevator>() },
            EnemyType.Gorilla or EnemyType.Cat => new GorillaTrigger(),
            var boss => throw new InvalidDataException($"Line {piece.Number}: there is no arena for {boss}"),
        };
    }
}
