/*
 * Shows the health of one boss as a bar that slides in and out of the picture. InitBar ties it to
 * the entity's health and builds the slide that Show and Hide then play. From there on the health
 * reports its changes by callback, and the bar follows.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The health of the boss, above. It fills once, to say that the fight begins.</summary>
public sealed class BossHPBar(Image icon, PlayerProgressBar progressBar) : Component
{
    private const float FirstFillDuration = 1.5f, SlideDuration = 0.1f, HiddenY = 120; // s; units

    private static BossHPBar? _instance;

    private readonly ShowHideTransition _barTransition = new();

    public static BossHPBar? Instance => _instance.OrNone();

    /// <summary>Then it lies where large words would.</summary>
    public bool Showing => _barTransition.Showing;

    public void InitBar(Entity entity, Sprite picture)
    {
        icon.Sprite = picture;
        entity.HPComponent.OnChangedCallback += OnTargetHPChanged;
        // Empty first, so that the next call has the whole bar to fill in 1.5 s.
        progressBar.Construct(0);
        progressBar.SetProgress(1, null, FirstFillDuration);
        var slider = (Widget)Node.Children[0];
        var place = slider.Place;
        _barTransition.Construct(Tween.Value(HiddenY, place.Y, SlideDuration, y => slider.Place = new Vector2(place.X, y)).Eased(Eases.Linear)
            .InRealTime(), isShowing: true);
    }

    public void Show() => _barTransition.Show();
    public void Hide() => _barTransition.Hide();

    protected override void Created() => _instance = this;

    protected override void Destroyed()
    {
        _barTransition.Destroy();
        _instance = null;
    }

    private void OnTargetHPChanged(HPComponent health)
    {
        // The health may still change after the bar is gone, since the callback stays with it;
        // then nothing is drawn.
        if (this.Exists()) progressBar.SetProgress(health.NormalizedCount);
    }
}
