using System.Numerics;

namespace WildFive;

/// <summary>The cloth behind a celebration: icons that wander over a coloured field, and rays that turn.</summary>
public sealed class RepeatBackground(Widget moveTransform, Widget? flareTransform, Node bgIconRoot) : Component
{
    public const float Offset = 425; // after so much of its way it looks the same again

    private const float IconDistance = 600, PixelsPerUnit = 100;

    private static readonly Vector2 _moveSpeed = new(40, 40); // units a second
    private const float _flareRotateSpeed = 40;               // degrees a second

    private Tween? _fadeTween;

    public sealed record RepeatBackgroundConfig(Sprite Icon, Colour IconColor, Colour BGColor);

    public void SetIcon(Sprite icon, Colour color)
    {
        var size = icon.Size * PixelsPerUnit;
        for (var i = 0; i < bgIconRoot.Children.Count; i++)
        {
            var patch = bgIconRoot.Children[i];
            foreach (var image in patch.AllBelow<Image>(inactive: true)) (image.Sprite, image.Tint) = (icon, color);
            if (patch.Get<Grid>() is { } grid) (grid.Cell, grid.Spacing) = (size, new Vector2(IconDistance) - size);
        }
    }

    /// <param name="place">From the middle of the screen.</param>
    public void SetGlow(Vector2 place, Glow.Light light)
    {
        if (flareTransform == null) return;
        flareTransform.Place = place;
        Glow.Paint(flareTransform, light);
    }

    public void SetCloth(Sprite cloth) => bgIconRoot.Get<Image>()!.Sprite = cloth;
    public void SetBGColor(Colour color) => bgIconRoot.Get<Image>()!.Tint = color;

    public void ApplyBG(RepeatBackgroundConfig config)
    {
        SetIcon(config.Icon, config.IconColor);
        SetBGColor(config.BGColor);
    }

    public void FadeIn(float duration)
    {
        Node.Get<Group>()!.Alpha = 0;
        FadeTo(1, duration);
    }

    /// <summary>While the popup before it closes.</summary>
    public void FadeOut() => FadeTo(0, PopupTransition.BGFadeInDuration);

    protected override void Frame()
    {
        var place = moveTransform.Place + _moveSpeed * Clock.Delta;
        if (place.Length() > Offset) place -= Vector2.Normalize(_moveSpeed) * Offset;
        moveTransform.Place = place;
        flareTransform?.LocalAngle += _flareRotateSpeed * Clock.Delta;
    }

    protected override void Destroyed() => _fadeTween.SafeKill();

    private void FadeTo(float alpha, float duration)
    {
        _fadeTween.SafeKill();
        _fadeTween = Node.Get<Group>()!.FadeTo(alpha, duration).Eased(Eases.Linear);
    }
}

/// <summary>Holds the look that a screen gives its cloth.</summary>
public sealed class RepeatBackgroundSetup(RepeatBackground.RepeatBackgroundConfig config) : Component
{
    public RepeatBackground.RepeatBackgroundConfig Config => config;
}
