/*
 * Shows and hides an arrow with one fade tween that is played forwards or backwards. SetShow
 * drives it: the forward end starts the endless shake, and the rewound end switches the node off.
 */
namespace WildFive;

/// <summary>The arrow that leads to a foe out of sight: it fades in, and then trembles a little.</summary>
public sealed class EnemyNavigation(SpriteView spriteRenderer) : Component
{
    public const float FadeDuration = 0.5f, ShakeDuration = 0.3f; // s
    public const float ShakeDelta = 0.1f; // world units

    private Tween? _fadeTweener, _shakeTweener;

    public bool IsShow { get; private set; }

    private Node Navigation => spriteRenderer.Node;

    public void SetShow(bool show)
    {
        // Callers may repeat the same wish at each step without disturbing a running fade.
        if (show == IsShow) return;
        IsShow = show;
        if (!show)
        {
            _shakeTweener.SafePause();
            _fadeTweener?.PlayBack();
            return;
        }
        Navigation.Active = true;
        Navigation.LocalPosition = default;
        // Built at the first showing and kept for later ones. An arrow called back while fading
        // out turns round from its present alpha.
        _fadeTweener ??= spriteRenderer.FadeTo(1, FadeDuration).Kept().OnDone(Shake).OnRewound(() => Navigation.Active = false);
        _fadeTweener.Play();
    }

    protected override void Created()
    {
        spriteRenderer.Tint = spriteRenderer.Tint with { A = 0 };
        Navigation.Active = false;
    }

    protected override void Destroyed()
    {
        _fadeTweener.SafeKill();
        _shakeTweener.SafeKill();
    }

    private void Shake()
    {
        _shakeTweener ??= Tween.Value(-ShakeDelta, ShakeDelta, ShakeDuration, x => Navigation.LocalPosition = Navigation.LocalPosition with { X = x })
            .Eased(Eases.Linear).Looped(Tween.Endless, Loop.BackAndForth);
        // The shake runs from -0.1 to 0.1 in 0.3 s, so at 0.15 s it is at 0, where SetShow put the
        // arrow: it starts without a jump.
        _shakeTweener.JumpTo(ShakeDuration / 2);
        _shakeTweener.Play();
    }
}
