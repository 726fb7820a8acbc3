using System.Numerics;

namespace WildFive;

/// <summary>
/// Builds the scene of a stage from its file. Ground, items and decoration are there from the beginning; waves, signs and checkpoints come with their area.
/// The builders of the pieces stand beside this file, one file for each kind of piece.
/// </summary>
public sealed partial class StageBuilder
{
    private const float W = Configs.TileWidth, H = Configs.TileHeight;

    private readonly StageFile _file;
    private readonly StageLook _look;
    private readonly Node _map = new("Map"), _stage = new("Stage");
    private readonly Dictionary<string, Area> _areas = [];
    private readonly Dictionary<string, Wave> _waves = [];
    private readonly float _height; // tiles
    private float _left;            // of the present area, in tiles
    private Node _area = null!, _children = null!; // of the present area

    private StageBuilder(StageFile file)
    {
        _file = file;
        _look = new(file.Stage.Get<string>("look"));
        _height = file.Stage.Get<int>("height");
    }

    private float Width => _file.Areas.Sum(static area => area.Numbers[0]);

    /// <summary>The nodes of a new scene.</summary>
    public static Node[] Build(StageFile file) => new StageBuilder(file).Build();

    /// <summary>One piece alone, written as in a stage: "plank 0 0 3".</summary>
    public static Node BuildPiece(string line)
    {
        var file = StageFile.Read(["stage", "area 30", $"  {line}"]);
        return new StageBuilder(file).Make(file.Areas[0].Inside[0]) ?? throw new ArgumentException($"'{line}' is not built by itself");
    }

    private Node[] Build()
    {
        // All names first: pieces speak of areas and waves that come later.
        foreach (var area in _file.Areas)
        {
            _areas[NameOf(area)] = new() { NextDirection = area.Get<HDirection>("next") };
            foreach (var wave in WavesOf(area)) _waves[NameOf(wave)] = new();
        }
        foreach (var area in _file.Areas) AddArea(area);
        _stage.Add(new Stage());
        var game = new MainGame { MapTransform = _map, SkipDeploy = _file.Stage.Get<bool>("skipDeploy"), Song = new(_file.Stage.Get<string>("music")) };
        return [BuildCamera(), .. BuildBackground(), _map, _stage, new("Game") { game }];
    }

    private static string NameOf(StageLine line) => line.Name != "" ? line.Name : $"{line.Kind.Name} {line.Number}";
    private static IEnumerable<StageLine> WavesOf(StageLine area) => area.Inside.Where(static piece => piece.Kind.Name == "wave");

    private Vector3 Place(float x, float y) => new((_left + x) * W, y * H, 0);

    private void AddArea(StageLine line)
    {
        var (area, width) = (_areas[NameOf(line)], line.Numbers[0]);
        _area = new Node(NameOf(line), at: Place(0, 0)) { area };
        _summoner = _iceHall = _fallingStones = null;
        _children = new("Children");
        _area.Add(_children);
        if (!line.Get<bool>("openLeft")) AddBlock("Min", 0, -1, goesOn: _left > 0);
        if (!line.Get<bool>("openRight")) AddBlock("Max", width, 1, goesOn: _left + width < Width);

        // Whoever comes into the last tile before it begins it, or goes on at its post.
        if (_left > 0 && !line.Get<bool>("atOnce"))
        {
            var post = line.Inside.FirstOrDefault(static piece => piece.Kind.Name == "checkpoint")?.Numbers[0] ?? 0;
            var box = new Box { Offset = new((post - 1) / 2 * W, _height * H / 2), Size = new((post + 1) * W, _height * H) };
            _area.Add(new Node("Start") { new PlayerTrigger { Box = box } });
        }

        Wave? before = null;
        foreach (var wave in WavesOf(line)) before = AddWave(wave, before, before == null ? line.Inside.Where(static piece => piece.Kind.IsEnemy) : []);
        if (before == null && line.Inside.FirstOrDefault(static piece => piece.Kind.IsEnemy) is { } lost)
            throw new InvalidOperationException($"'{lost.Kind.Name}' has no wave to come with in {NameOf(line)}");
        area.TargetWave = line.Get<string>("target") is { Length: > 0 } target ? _waves[target] : before;
        foreach (var piece in line.Inside)
            if (piece.Kind.Name != "wave" && !piece.Kind.IsEnemy) Add(piece); // enemies come with a wave
        _stage.Add(_area);
        _left += width;
    }

    // The view ends where the node is. Who is stopped there stands whole in the picture: where the land goes on, it shows a little more,
    // and at the ends of the stage he gets less far, and something stays hidden for when the picture shakes.
    private void AddBlock(string name, float end, int side, bool goesOn)
    {
        const float room = 0.4f; // tiles
        var (beyond, hidden) = goesOn ? (room * W, 0) : (-ShakeRoom, ShakeRoom);
        var place = new Vector3(end * W + side * beyond, _height * H / 2, 0);
        _children.Add(new Node(name, Constants.Block, active: false, at: place)
        {
            new ContactBox(W, 2 * _height * H, side * ((0.5f - room) * W + hidden)),
        });
    }

    /// <param name="others">Written beside the waves, as animals are: they come with the first one.</param>
    private Wave AddWave(StageLine line, Wave? before, IEnumerable<StageLine> others)
    {
        var wave = _waves[NameOf(line)];
        var (node, children) = (new Node(NameOf(line)) { wave }, new Node("Children"));
        node.Add(children);
        wave.FollowWave = line.Get<string>("after") is { Length: > 0 } after ? _waves[after] : before;
        wave.Condition = line.Get<bool>("atOnce") || wave.FollowWave == null ? WaveCondition.None : WaveCondition.Follow;
        foreach (var piece in line.Inside.Concat(others))
            if (piece.Kind.Name == "start")
            {
                wave.Condition = WaveCondition.Trigger;
                node.Add(new Node("Start", at: -Place(0, 0)) { new PlayerTrigger { Box = BoxOf(piece.Numbers, Vector3.Zero) } });
            }
            else if (piece.Kind.IsEnemy) children.Add(Spawner(piece));
            else Add(piece);
        _children.Add(node);
        return wave;
    }

    private void Add(StageLine piece)
    {
        var node = Make(piece);
        if (node == null || JoinsIceHall(piece, node)) return;
        var home = piece.Kind.Name switch { "sign" or "arena" or "summoner" or "fallingstone" => _children, "checkpoint" => _area, _ => _map };
        node.LocalPosition -= home == _map ? Vector3.Zero : Place(0, 0);
        home.Add(node);
    }

    // Written as left, top, width and height of the area; the box counts from the node.
    private Box BoxOf(IReadOnlyList<float> numbers, Vector3 node)
    {
        var (width, height) = (SizeAt(numbers, 2), SizeAt(numbers, 3));
        var middle = Place(numbers[0] + width / 2, numbers[1] - height / 2) - node;
        return new() { Offset = new(middle.X, middle.Y), Size = new(width * W, height * H) };
    }

    private static float SizeAt(IReadOnlyList<float> numbers, int index) => index < numbers.Count ? numbers[index] : 1;
}
