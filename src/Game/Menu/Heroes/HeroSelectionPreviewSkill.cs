/*
 * Plays a skill as a timed row of animation triggers on the previewed hero. OnSelectSkill replaces
 * the running loop with a new endless one; Stop, a loss of focus or destruction ends it.
 * PlayPlayerGroundAttackTween stands apart: it plays one combo on the animator that its caller
 * hands in.
 */
namespace WildFive;

/// <summary>Lets the hero on the page show the skill that the player looks at, again and again.</summary>
public sealed class HeroSelectionPreviewSkill(HeroSelectionPreviewHero previewHero) : Component
{
    private const float BlowTime = 0.35f, Pause = 1; // s

    private Tween? _show;

    /// <summary>A whole combo.</summary>
    public static Tween PlayPlayerGroundAttackTween(ClipPlayer animator, float delay)
    {
        var show = new Timeline().InRealTime().Rest(delay);
        // After a delay of 1 s the blows come at 1, 1.35 and 1.7 s, and idle at 2.05 s.
        foreach (var blow in new[] { "attack1", "attack2", "attack3" }) show.Call(() => animator.Fire(Names.Hash(blow))).Rest(BlowTime);
        return show.Call(() => animator.Fire(TriggerHelper.Idle)).OwnedBy(animator.Node);
    }

    public void OnSelectSkill(PlayerType type, SkillType skill, int level)
    {
        // The loop never ends by itself, so a second one would fire its triggers in between.
        _show.SafeKill();
        var show = new Timeline().InRealTime();
        foreach (var trigger in TriggersOf(skill)) show.Call(() => Fire(trigger)).Rest(BlowTime);
        _show = show.Call(() => Fire("idle")).Rest(Pause).Looped(Tween.Endless).OwnedBy(Node);
    }

    public void Stop()
    {
        _show.SafeKill();
        Fire("idle");
    }

    protected override void Created() => Messenger.AddListener(EventID.MainMenuUnfocus, Stop);

    protected override void Destroyed()
    {
        Messenger.RemoveListener(EventID.MainMenuUnfocus, Stop);
        _show.SafeKill();
    }

    /// <summary>
    /// HoldAction has no line of its own and falls to defend.
    /// </summary>
    private static string[] TriggersOf(SkillType skill) => skill switch
    {
        SkillType.GroundAttack => ["attack1", "attack2", "attack3"],
        SkillType.AirAttack => ["jump", "air_attack"],
        SkillType.Shooting => ["shoot", "shoot", "shoot"],
        SkillType.DoubleJump => ["jump", "double_jump"],
        SkillType.RunAttack => ["run_attack"],
        SkillType.HoldThrow => ["hold", "throw"],
        SkillType.SpecialSkill => ["skill"],
        _ => ["defend"],
    };

    /// <summary>
    /// Looks the model up at each call, since a rebuild can replace it in mid-loop; without a model
    /// nothing happens.
    /// </summary>
    private void Fire(string trigger) => previewHero.PlayerPreview?.Animator.Fire(Names.Hash(trigger));
}
