using System.Numerics;

namespace WildFive.Engine;

/// <summary>Draws a whole character, posed by the <see cref="ClipPlayer"/> beside it. Its parts are no nodes.</summary>
public sealed class RigView : View
{
    private const float BlendTime = 0.05f; // s between two calm clips; blows start at once
    private const string Hat = "hat", Hair = "hair";

    private readonly Dictionary<string, bool> _shown = [];
    private readonly Dictionary<string, Sprite?> _worn = [];
    private Dictionary<string, int> _chosen = [];
    private readonly List<(Clip Clip, ClipTrack Track, int Bone)> _tracks = [];
    private Rig? _rig;
    private Figure? _figure;
    private ClipPlayer? _player;
    private BonePose[] _before = [];
    private AtlasPart?[] _parts = []; // what is seen of each bone
    private int _begun = -1;
    private Clip? _steps; // it moves the legs
    private double _posedAt = -1, _stepsBegan;
    private float _blend, _driven; // s; units of the drawing
    private bool _onFloor; // until the pose in which it lay has gone
    private Vector2 _lastPlace;
    private Sprite _drawing;

    public RigView(Sprite drawing) => _drawing = drawing;

    /// <summary>The character, or a costume of it.</summary>
    public Sprite Drawing
    {
        get => _drawing;
        set
        {
            _drawing = value;
            _rig = null;
        }
    }

    /// <summary>Where a bone or a named point is in the world: "muzzle", "grab". Without such a bone, where the node is.</summary>
    public Vector2 Point(string bone)
    {
        Update();
        var index = _rig?.IndexOf(bone) ?? -1;
        return index < 0 ? new(Node.Position.X, Node.Position.Y) : Vector2.Transform(_rig!.Bones[index].Pivot, _figure!.Matrices[index] * ToWorld);
    }

    /// <summary>How far a bone is turned in the world, in degrees; mirrored with the figure.</summary>
    public float Turn(string bone)
    {
        Update();
        var index = _rig?.IndexOf(bone) ?? -1;
        if (index < 0) return Node.Angle;
        var way = Vector2.TransformNormal(Vector2.UnitX, _figure!.Matrices[index]);
        return Node.Angle - Math.Sign(Node.WorldScale.X) * float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }

    public void Show(string part, bool shown)
    {
        _shown[part] = shown;
        Dress();
    }

    /// <summary>Shows one of a group's numbered drawings, whatever the clip says.</summary>
    public void Choose(string group, int number) => _chosen[group] = number;

    /// <summary>Puts a costume's part into a slot; null takes it off.</summary>
    public void Wear(string slot, Sprite? costume)
    {
        _worn[slot] = costume;
        Dress();
    }

    public override void Draw(DrawList list)
    {
        Update();
        if (_rig == null) return;
        var (toWorld, tint, plain) = (ToWorld, Tint.Packed, Colour.White with { A = Tint.A });
        foreach (var i in _rig.BackToFront)
        {
            var bone = _rig.Bones[i];
            if (_parts[i] is not { Page: >= 0 } part || (bone.Pick != null && bone.PickNumber != Picked(bone.Pick))) continue;
            float unit = 1 / part.PixelsPerUnit, left = bone.Pivot.X - part.Pivot.X * unit, top = bone.Pivot.Y - part.Pivot.Y * unit;
            var corners = new Bounds(left, top + part.Height * unit, left + part.Width * unit, top);
            list.Quad(part, _figure!.Matrices[i] * toWorld, corners, new(0, part.Height, part.Width, 0),
                _rig.IsTintedInParts && !bone.TakesTint ? plain.Packed : tint, 0);
        }
    }

    internal override View Still()
    {
        Update();
        var still = (RigView)base.Still();
        still._figure = _figure?.Copy();
        still._parts = [.. _parts];
        still._chosen = _rig?.Bones.Select(static bone => bone.Pick).OfType<string>().Distinct().ToDictionary(static group => group, Picked) ?? [];
        still._posedAt = double.PositiveInfinity;
        return still;
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        _figure?.Forget();
        _begun = -1; // whoever comes back has no pose to come from
    }

    // From the drawing's units, y down, to the world.
    private Matrix3x2 ToWorld => Matrix3x2.CreateScale(1 / _rig!.Scale, -1 / _rig.Scale) * Node.Matrix;

    private void Update()
    {
        if (_posedAt == double.PositiveInfinity) return;
        if (_rig == null) Load();
        if (_rig == null) return;
        _player ??= Node.Get<ClipPlayer>();
        var now = _player?.Played ?? Clock.Now;
        if (_player != null && _begun != _player.Begun) BeginClip(_player.Clip);
        else if (now == _posedAt) return;
        var seconds = _posedAt < 0 ? 0 : (float)(now - _posedAt);
        _posedAt = now;
        Pose(seconds);
    }

    private void Load()
    {
        _rig = Rig.Of(_drawing.Name);
        if (_rig == null) return;
        (_figure, _begun, _posedAt, _blend) = (new(_rig), -1, -1, 0);
        _before = new BonePose[_rig.Bones.Length];
        _parts = new AtlasPart?[_rig.Bones.Length];
        _lastPlace = new(Node.Position.X, Node.Position.Y);
        Dress();
    }

    private void BeginClip(Clip? clip)
    {
        _blend = _begun >= 0 && clip is { LoopsFrom: not null, Events.Length: 0 } ? BlendTime : 0;
        _begun = _player!.Begun;
        _figure!.Poses.CopyTo(_before, 0);
        _tracks.Clear();
        Take(clip?.Under, except: clip);
        Take(clip, except: null);

        // A shot on the way does not begin the steps anew.
        var steps = clip?.Under ?? clip;
        if (steps != _steps || steps is not { GroundSpeed: > 0, Events.Length: 0 }) _stepsBegan = _player.Played - _player.Time;
        _steps = steps;
    }

    private void Take(Clip? clip, Clip? except)
    {
        if (clip == null) return;
        foreach (var track in clip.Tracks)
            if (except?.Tracks.Exists(t => t.Bone == track.Bone) != true) Take(clip, track);
    }

    // Numbered drawings share a bone.
    private void Take(Clip clip, ClipTrack track)
    {
        for (var i = 0; i < _rig!.Bones.Length; i++)
            if (_rig.Bones[i].Name == track.Bone || _rig.Bones[i].Pick == track.Bone) _tracks.Add((clip, track, i));
    }

    private void Pose(float seconds)
    {
        var (poses, clip) = (_figure!.Poses, _player?.Clip);
        _figure.Rest();
        var (time, timeOfSteps) = (_player?.Time ?? 0, _steps?.Place(_posedAt - _stepsBegan) ?? 0);
        foreach (var (of, track, bone) in _tracks) poses[bone] = track.At(of == _steps ? timeOfSteps : time);
        if (Node.WorldScale.X is not 0 and var size) _driven += (Node.Position.X - _lastPlace.X) / size * _rig!.Scale;
        for (var i = 0; i < poses.Length; i++)
            if (_rig!.Bones[i].Wheel is > 0 and var radius) poses[i].Turn = float.RadiansToDegrees(_driven / radius);
        if (_player?.OverClip is { } over) Mix(over, _player.Weight);
        if (_blend > 0) Blend(seconds);
        _onFloor = clip?.OnFloor == true || (_onFloor && _blend > 0);
        _figure.Pose(_onFloor, seconds, SpeedOfFigure(seconds), _posedAt);
    }

    private void Mix(Clip over, float weight)
    {
        foreach (var track in over.Tracks)
            for (var i = 0; i < _rig!.Bones.Length; i++)
                if (_rig.Bones[i].Name == track.Bone) _figure!.Poses[i] = BonePose.Mix(_figure.Poses[i], track.At(over.Place(_player!.Played)), weight);
    }

    private void Blend(float seconds)
    {
        _blend -= seconds;
        if (_blend <= 0) return;
        for (var i = 0; i < _before.Length; i++) _figure!.Poses[i] = BonePose.Mix(_figure.Poses[i], _before[i], _blend / BlendTime);
    }

    private Vector2 SpeedOfFigure(float seconds)
    {
        var place = new Vector2(Node.Position.X, Node.Position.Y);
        var way = seconds > 0 ? (place - _lastPlace) / seconds : Vector2.Zero;
        _lastPlace = place;
        if (way.Length() > 40) return Vector2.Zero; // it was put there
        return new Vector2(way.X * Math.Sign(Node.WorldScale.X), -way.Y) * _rig!.Scale;
    }

    // A number that has no drawing shows the first.
    private int Picked(string group)
    {
        if (!_chosen.TryGetValue(group, out var number) && _player?.Clip is { } clip) number = clip.NumberOf(group, _player.Time);
        foreach (var bone in _rig!.Bones)
            if (bone.Pick == group && bone.PickNumber == number) return number;
        return 1;
    }

    // A hat hides the hair, for it covers the whole skull.
    private void Dress()
    {
        if (_rig == null) return;
        for (var i = 0; i < _parts.Length; i++)
        {
            var bone = _rig.Bones[i];
            var part = _worn.TryGetValue(bone.Name, out var costume) ? costume == null ? null : Atlas.Current.Part($"{costume.Name}/{bone.Name}") : bone.Part;
            _parts[i] = _shown.GetValueOrDefault(bone.Name, !bone.Hidden) ? part : null;
        }
        if (_rig.IndexOf(Hat) is >= 0 and var hat && _parts[hat] is { Page: >= 0 })
            for (var i = 0; i < _parts.Length; i++)
                if (_rig.Bones[i].Name.StartsWith(Hair, StringComparison.Ordinal)) _parts[i] = null;
    }
}
