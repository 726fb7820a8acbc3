/*
 * Play sets the stage, camera and music going, then chooses between two entrances. With SkipDeploy
 * or a checkpoint, the controls and booster displays are there at once. Otherwise a truck brings
 * the hero: its first callback reveals him, makes him leap and starts the chain of boosters, its
 * second ends his immunity and shows the controls. The banner starts directly on the first way,
 * and as the last link of the booster chain on the second.
 */
using System.Numerics;

namespace WildFive;

// How the hero comes into the stage.
public sealed partial class MainGame
{
    private const float BoosterOverlayTime = 1, BoosterOverlayEnd = 1.1f; // s; until it has faded
    private const float CounterHeight = 0.9f, LeapHeight = 0.3f, LeapTime = 0.4f; // units above the ground, and above the counter; s

    private void Play()
    {
        if (Manager.Active) Manager.Instance.TrackAdsEnabled = true;
        _stage?.Play();
        CameraManager.Instance?.OnStart();
        PlayMusic();
        if (SkipDeploy || StageDataManager.GetCurrentCheckpoint(CurrentZone, CurrentStage) != null) ShowBoostersAtOnce();
        else Deploy();
    }

    private void PlayMusic()
    {
        // Without a song of its own the stage leaves the current choice alone. A revive comes
        // through here too.
        if (Song != null) SoundManager.Song = Song;
        SoundManager.PlayMusic();
    }

    private void Deploy()
    {
        if (MainPlayer is not { } hero) return;
        hero.SetShow(false);
        // Holds until the truck's second callback sets 0.
        hero.SetImmortal(-1); // nobody steers him yet
        var truck = Templates.PlayerTruck.Copy().Get<DeployTruck>()!;
        DeployTruck.ShowHero(truck.Node, hero.PlayerType);
        truck.Construct(hero.Node.Position, () =>
        {
            if (GameManager.BoosterEquipped) MissionManager.OnUseBooster();
            hero.SetShow(true);
            LeapOut(hero);
            AppearBoosters(hero);
        }, () =>
        {
            hero.SetImmortal(0);
            MainGameUI.Instance?.SetShowControlButtons(true);
        });
    }

    // Over the truck's counter and down to where he stands already: only his figure leaps.
    private static void LeapOut(Player hero)
    {
        var figure = hero.Animator!.Node;
        (figure.LocalPosition, figure.Scale) = (new(0, CounterHeight, 0), new(0.4f));
        hero.AnimationTrigger = TriggerHelper.Jump;
        // Full size is reached after 0.2 s, halfway through the leap of 0.4 s. The leap ends at
        // local zero, which is the hero's own node.
        figure.ScaleTo(1, LeapTime / 2);
        figure.JumpLocalTo(default, LeapHeight, LeapTime).OnDone(() =>
        {
            hero.AnimationTrigger = TriggerHelper.Stand;
            EffectManager.PlayLandingEffect(hero.Node);
        });
    }

    private static void ShowBoostersAtOnce()
    {
        if (MainGameUI.Instance is { } ui && MainPlayer is { } hero)
        {
            ui.SetBoosterDamage(GameManager.EnableBoosterDamage);
            ui.SetBoosterShield(hero.ShieldCmp.NormalizedCount);
            ui.SetBoosterMana(hero.ExtraManaCmp.NormalizedCount);
            ui.SetShowControlButtons(true);
        }
        AdsManager.StartShowBanner();
    }

    // One after another: shield, mana, damage.
    private static void AppearBoosters(Player hero)
    {
        if (MainGameUI.Instance is not { } ui) return;
        void Shield(Callback next) => Appear(GameManager.EnableBoosterShield, () => ui.AppearBoosterShield(hero.ShieldCmp.NormalizedCount, next), next);
        void Mana(Callback next) => Appear(GameManager.EnableBoosterMana, () => ui.AppearBoosterMana(hero.ExtraManaCmp.NormalizedCount, next), next);
        void Damage(Callback next) => Appear(GameManager.EnableBoosterDamage, () =>
        {
            EffectManager.PlayEffect(EffectFactory.FXBoosterDamage, hero.CenterPosition, includeLocalPosition: true);
            EffectManager.ShowMapOverlay(BoosterOverlayTime);
            DimBushes(hero.Node);
            ui.AppearBoosterDamage(next);
        }, next);
        // Each step gets the rest of the chain as its next. With only mana equipped, shield passes
        // straight on, mana appears, and its end leads through damage to the banner.
        Shield(() => Mana(() => Damage(AdsManager.StartShowBanner)));
    }

    // They stand before characters, and would shine in the dark.
    private static void DimBushes(Node hero)
    {
        // The same list serves both calls, so the bushes that were dimmed are the ones restored,
        // even if the camera has moved meanwhile.
        var bushes = GetInScreen<OverlapCharacter>();
        bushes.ForEach(static bush => bush.OnPlayerSkillStart());
        hero.After(BoosterOverlayEnd, () => bushes.ForEach(static bush => bush.OnPlayerSkillFinished()), realTime: true);
    }

    /// <summary>
    /// An equipped booster takes over the duty of calling next; if it did not, the later ones and
    /// the banner would not come.
    /// </summary>
    private static void Appear(bool equipped, Action appear, Callback next)
    {
        if (equipped) appear();
        else next();
    }
}
