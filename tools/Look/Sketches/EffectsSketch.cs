using System.Numerics;
using System.Runtime.CompilerServices;

namespace WildFive.Look;

/// <summary>Effects in rows, each at five moments from its birth to its end: together at 2.5 s, and every 2.5 s again.</summary>
public abstract class EffectsSketch : Sketch
{
    private const int Moments = 5;
    private const float Round = 2.5f; // s
    private const float Left = -Camera.UsualHalfHeight * Camera.Aspect, Space = 0.1f, Title = 0.22f; // world units

    private float _x = Left, _y = Camera.UsualHalfHeight;

    /// <summary>World units of the picture for one of the effect.</summary>
    protected virtual float Scale => 0.8f;

    /// <summary>Where effects are put.</summary>
    protected virtual Node? Parent => null;

    /// <summary>All that follow stand one row lower.</summary>
    protected void Row(float height) => (_x, _y) = (Left, _y - height * Scale - Title);

    /// <param name="life">Seconds from the first moment to the last.</param>
    /// <param name="width">Room for each moment.</param>
    /// <param name="up">How far its place lies above the lower edge of the row below.</param>
    protected void Show(Template? effect, float life, float width, float up = 0, [CallerArgumentExpression(nameof(effect))] string name = "")
    {
        var label = name.Replace("EffectFactory.", "", StringComparison.Ordinal).Replace("EnemyEffects.", "", StringComparison.Ordinal);
        Add(new Node("Name", at: new(_x + width * Moments * Scale / 2, _y - 0.1f, 0))
        {
            new TextView(label, 0.16f, Colour.Of("#22213A")) { SortLayer = SortLayers.UI, Order = 1 },
        });
        for (var moment = 0; moment < Moments; moment++)
        {
            var place = new Vector3(_x + (moment + 0.5f) * width * Scale, _y + up * Scale, 0);
            Add(new Node(label) { new Player(effect!, Parent, place, Scale, Round - life * (moment + 0.5f) / Moments) });
        }
        _x += width * Moments * Scale + Space;
    }

    private sealed class Player(Template effect, Node? parent, Vector3 place, float scale, float after) : Component
    {
        private Node? _copy;
        private float _time;

        protected override void Frame()
        {
            var before = _time;
            _time += Clock.RealDelta;
            if (before % Round >= after || (before % Round) + Clock.RealDelta < after) return;
            if (_copy.Exists()) _copy.Destroy();
            _copy = effect.Copy(parent);
            (_copy.Scale, _copy.Position) = (_copy.Scale * scale, place);
        }
    }
}
