using System.Numerics;

namespace WildFive;

/// <summary>A piece of an effect: particles or a drawn clip, and how long it is to be seen.</summary>
public sealed record FxPart(Func<Node> Build, float Life)
{
    public static implicit operator FxPart(Spray spray) =>
        new(() => new Node { new Emitter(spray) }, spray.Bursts.Select(b => b.After).DefaultIfEmpty().Max() + spray.Life.To);

    /// <summary>So far from the effect's own place.</summary>
    public FxPart At(float x, float y) => new(() =>
    {
        var node = Build();
        node.LocalPosition = new(x, y, 0);
        return node;
    }, Life);
}

/// <summary>The few recipes that all effects are made of. Pictures are white where they take a colour.</summary>
public static class Fx
{
    public const string Cream = "#FFF6E4", Gold = "#FFE08A";

    private const int Front = 100, Back = -1; // orders against characters: no face is covered by a slash or by soft light

    private static readonly Curve Shrinks = Curve.Straight((0, 0.4f), (0.2f, 1), (0.5f, 0.9f), (1, 0)),
        Grows = Curve.Straight((0, 0.25f), (0.25f, 0.7f), (0.6f, 0.94f), (1, 1)),
        EndsSmall = Curve.Straight((0, 1), (0.7f, 1), (1, 0)), Rises = Curve.Straight((0, 0.3f), (0.2f, 1), (0.7f, 1), (1, 0));

    public static Spray Puff => new(Art.FxPuff) { Fan = 360, Start = (0, 0.2f), Brake = 4, Pull = -0.8f, Spin = 60, SizeOverLife = Shrinks };
    public static Spray Ring => new(Art.FxRing) { SizeOverLife = Grows, ColourOverLife = Fades((0, 1), (0.4f, 1), (1, 0)) };
    public static Spray Sparks => new(Art.FxSpark)
    {
        Fan = 360,
        Start = (0, 0.2f),
        Brake = 3,
        Pull = 3,
        Along = true,
        SizeOverLife = Curve.Straight((0, 1), (0.4f, 0.9f), (1, 0)),
    };
    public static Spray Flash => new(Art.FxFlare)
    {
        Spin = 40,
        SizeOverLife = Curve.Straight((0, 0.6f), (0.15f, 1), (1, 0.7f)),
        ColourOverLife = Fades((0, 1), (0.3f, 1), (1, 0)),
    };
    public static Spray Splash => new(Art.FxDrop) { ShapeRotation = Up, Fan = 80, Start = (0, 0.2f), Pull = 14, Along = true, SizeOverLife = EndsSmall };
    public static Spray Debris => new(Art.FxSplinter) { ShapeRotation = Up, Fan = 150, Start = (0, 0.2f), Brake = 0.5f, Pull = 16, Spin = 500,
        SizeOverLife = EndsSmall };
    public static Spray Glow => new(Art.FxGlow)
    {
        SizeOverLife = Curve.Straight((0, 0.7f), (1, 1.1f)),
        ColourOverLife = Fades((0, 0), (0.15f, 1), (0.5f, 0.8f), (1, 0)),
    };
    public static Spray Stars => new(Art.FxStar) { Fan = 360, Start = (0, 0.2f), Brake = 2, Pull = 4, Spin = 240, SizeOverLife = Shrinks };
    public static Spray Rise => new(Art.FxHeart) { ShapeRotation = Up, Fan = 10, Brake = 0.5f, Pull = -0.5f, SizeOverLife = Rises };
    public static Spray Flames => new(Art.FxFlame)
    {
        ShapeRotation = Up,
        Fan = 30,
        Brake = 1,
        Pull = -2,
        SizeOverLife = Curve.Straight((0, 0.5f), (0.25f, 1), (1, 0)),
    };
    public static Spray Confetti => new(Art.FxSnip)
    {
        ShapeRotation = Up,
        Fan = 110,
        Start = (0, 0.2f),
        Brake = 1.6f,
        Pull = 6,
        Spin = 420,
        Flutters = true,
        SizeOverLife = Curve.Straight((0, 1), (0.85f, 1), (1, 0)),
    };
    public static Spray Comet => new(Art.FxGlow) { SizeOverLife = Curve.Straight((0, 1), (0.4f, 0.9f), (1, 0)), ColourOverLife = Fades((0, 0.9f), (1, 0)) };
    public static Spray Wind => new(Art.FxStreak)
    {
        ShapeRotation = Towards(180),
        Fan = 6,
        Brake = 1,
        Along = true,
        SizeOverLife = Curve.Straight((0, 0.4f), (0.3f, 1), (1, 0)),
        ColourOverLife = Fades((0, 0.9f), (1, 0.3f)),
    };

    /// <summary>Each piece has one of these.</summary>
    public static StartColour Paper => StartColour.OneOf([.. new[] { "#E5483F", "#3E8BE0", "#5CBF4A", "#E0418F", "#FFF3DC", "#F7B733" }.Select(Colour.Of)]);

    private static Vector3 Up => Towards(90);

    /// <summary>0 is ahead, 90 up.</summary>
    public static Vector3 Towards(float angle) => new(angle, 0, 0);

    /// <summary>All at once.</summary>
    public static Spray Of(this Spray recipe, int count, Spread speed, float life, Spread size, string colour = "#FFFFFF") =>
        recipe with { Bursts = [new(count)], Speed = speed, Life = (0.75f * life, life), Size = size, Colour = Colour.Of(colour) };

    /// <summary>One that stands.</summary>
    public static Spray Of(this Spray recipe, float life, float size, string colour = "#FFFFFF") => recipe.Of(1, 0, life, size, colour) with { Life = life };

    /// <summary>So many a second.</summary>
    public static Spray Stream(this Spray recipe, float rate, Spread speed, float life, Spread size, string colour = "#FFFFFF") =>
        recipe.Of(0, speed, life, size, colour) with { Bursts = [], Rate = rate };

    /// <summary>Light that something leaves on its way, from one colour to another.</summary>
    public static Spray Tail(float rate, float life, float size, string from, string to) =>
        Comet.Stream(rate, 0, life, size) with { ColourOverLife = new([new(0, Colour.Of(from)), new(1, Colour.Of(to))], new(0, 0.9f), new(1, 0)) };

    /// <summary>From anywhere in an area.</summary>
    public static Spray Over(this Spray spray, float width, float height) => spray with { Area = new(width, height) };

    public static Spray Of(this Spray spray, Sprite picture) => spray with { Sprite = picture };
    public static FxPart At(this Spray spray, float x, float y) => ((FxPart)spray).At(x, y);

    /// <param name="realTime">Also plays while the game stands still.</param>
    public static FxPart Clip(Sprite drawing, string clip, float life, string colour = "#FFFFFF", float scale = 1, bool realTime = false) =>
        new(() => new Node(scale: new(scale))
        {
            new RigView(drawing) { Tint = Colour.Of(colour) },
            new ClipPlayer { First = clip, InRealTime = realTime },
        }, life);

    /// <summary>Goes when its last piece has been seen.</summary>
    public static Template Effect(params FxPart[] parts) => new(() => Build(parts, LifeOf(parts)));

    /// <summary>The same, but so far above its place: things stand there, and burst in their middle.</summary>
    public static Template EffectAbove(float height, params FxPart[] parts) => Effect([.. parts.Select(part => part.At(0, height))]);

    /// <summary>Stays until somebody takes it away.</summary>
    public static Template Lasting(params FxPart[] parts) => new(() => Build(parts));

    /// <summary>On a screen: it also plays while the game stands still, and moves with the picture that it lies on.</summary>
    public static Template ScreenEffect(params FxPart[] parts) => new(() => FitScreen(Build(parts, LifeOf(parts))));

    /// <summary>Flies over a screen, pointing ahead, until somebody takes it away.</summary>
    public static Template ScreenTrail(params FxPart[] parts) => new(() =>
    {
        var trail = FitScreen(Build(parts));
        trail.Add(new Heading());
        return trail;
    });

    private static float LifeOf(FxPart[] parts) => parts.Max(static part => part.Life);

    private static Node Build(FxPart[] parts, float? life = null)
    {
        var effect = new Node("Effect");
        if (life is { } seconds) effect.Add(new AutoDestroy(seconds));
        for (var i = 0; i < parts.Length; i++)
        {
            var part = parts[i].Build();
            var view = part.Get<View>()!;
            (view.SortLayer, view.Order) = (SortLayers.Character, IsGround(view) ? SortingOrders.SpecialSkillOverlay - 1 : IsSoft(view) ? Back : Front + i);
            effect.Add(part);
        }
        return effect;
    }

    // What is given off little by little stays behind: it is a trail.
    private static Node FitScreen(Node effect)
    {
        effect.Scale = new(Kit.WorldUnit);
        foreach (var emitter in effect.Children.Select(static part => part.Get<Emitter>()).OfType<Emitter>())
        {
            emitter.Spray = emitter.Spray with { Follows = emitter.Spray.Rate == 0 };
            emitter.Node.Add(new UnscaledTimeParticle());
        }
        return effect;
    }

    // It grows dark with the stage.
    private static bool IsGround(View view) => view is RigView rig && rig.Drawing == Art.FxSew;

    private static bool IsSoft(View view) => view switch
    {
        RigView rig => rig.Drawing == Art.FxSlash || rig.Drawing == Art.FxGuard,
        Emitter emitter => emitter.Spray.Sprite is var s && (s == Art.FxGlow || s == Art.FxFlare || s == Art.FxRing || s == Art.FxRays),
        _ => false,
    };

    private static Gradient Fades(params (float Time, float Alpha)[] keys) => new([], [.. keys.Select(static key => new AlphaKey(key.Time, key.Alpha))]);
}
