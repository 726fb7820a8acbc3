/*
 * Counts the boosters of one kind and lets new ones fly to the counter. Construct has to come
 * before any flight, since it stores the kind by which PlayLinear picks the picture.
 */
using System.Numerics;

namespace WildFive;

/// <summary>How many boosters of a kind there are: "x3".</summary>
public sealed class BoosterBar : ResourceBar
{
    private const float EndScale = 0.85f, _tintScaleDuration = 0.2f; // s

    private Booster _type;

    public required Node IconTransform { get; init; }

    protected override Template _plusTemplate => Templates.BoosterPlusObj;
    protected override float AddDelay => 0.5f;
    protected override float AddDirectDuration => 0.2f;

    public void Construct(Booster type)
    {
        _type = type;
        Construct(GamePrefs.GetTotalBooster(type), Statics.DefaultCallback);
    }

    /// <summary>
    /// Here the icon pulses.
    /// </summary>
    protected override void InitAnimSequence() => _plusAnimSequence = Pulse(IconTransform, _tintScaleDuration);

    /// <summary>
    /// The template comes without a picture, so each fragment gets its sprite as it is spawned; the
    /// template must therefore hold an Image.
    /// </summary>
    protected override Tween PlayLinear(int resourceCount, Vector3 startPosition) =>
        AddResourceHelper.PlayPlusLinear(startPosition, AddPos, _plusTemplate, numFX: GetNumFragment(resourceCount), delay: AddDelay, duration: AddDuration,
            endScaleFactor: EndScale, fxSpawnCallback: fx => fx.Get<Image>()!.Sprite = SpriteFactory.IconBooster(_type));

    protected override void UpdateResourceText(int resource) => TxtResource.Text = $"x{resource}";
}
