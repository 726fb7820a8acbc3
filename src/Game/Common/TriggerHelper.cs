/*
 * Turns the texts of animation triggers and parameters into int hashes, once, when the class is
 * initialised. Code then passes the ready number instead of hashing a text at each use. The fields
 * depend on nothing but their own text, so their order does not matter.
 */
using static WildFive.Engine.Names;

namespace WildFive;

/// <summary>Triggers and parameters that code sets.</summary>
public static class TriggerHelper
{
    /// <summary>
    /// The text in quotes is what counts, not the field's name, and the two do not follow one
    /// pattern: PreStand, PreAttack and PreStun stand for "prepare_stand", "prepare_attack" and
    /// "prepare_stun", but PreDefense for "pre_defense". A changed text gives another hash and no
    /// compile error. Null is the hash of the word "null", not an empty value. As static readonly
    /// fields these are no constants, so they cannot serve as case labels.
    /// </summary>
    public static readonly int
        Null = Hash("null"), PreStand = Hash("prepare_stand"), Stand = Hash("stand"), Stand2 = Hash("stand2"), Idle = Hash("idle"), Idle2 = Hash("idle2"),
        Walk = Hash("walk"), Walk2 = Hash("walk2"), WalkAttack = Hash("walk_attack"), Run = Hash("run"), RunAttack = Hash("run_attack"),
        Chase = Hash("chase"), PrepareChase = Hash("prepare_chase"), StopChase = Hash("stop_chase"), Jump = Hash("jump"), PrepareJump = Hash("prepare_jump"),
        JumpAttack = Hash("jump_attack"), DoubleJump = Hash("double_jump"), DoubleJumpAttack = Hash("double_jump_attack"), Search = Hash("search"),
        PreAttack = Hash("prepare_attack"), Attack = Hash("attack"), Attack1 = Hash("attack1"), Attack2 = Hash("attack2"), Attack3 = Hash("attack3"),
        Attack4 = Hash("attack4"), Attack5 = Hash("attack5"), AirAttack = Hash("air_attack"), HoldAttack = Hash("hold_attack"), HoldJump = Hash("hold_jump"),
        HoldJumpEnd = Hash("hold_jump_end"), Skill = Hash("skill"), PreStun = Hash("prepare_stun"), Stun = Hash("stun"), Stun1 = Hash("stun1"),
        Stun2 = Hash("stun2"), Fall = Hash("fall"), FallSlide = Hash("fall_slide"), Down = Hash("down"), StandUp = Hash("stand_up"),
        HitSpike = Hash("hit_spike"), Die = Hash("die"), HasGun = Hash("has_gun"), Shoot = Hash("shoot"), ShootWalk = Hash("shoot_walk"),
        Standing = Hash("standing"),
        Defense = Hash("defense"), PreDefense = Hash("pre_defense"), Appear = Hash("appear"), Disappear = Hash("disappear"), Blink = Hash("blink"),
        Slide = Hash("slide"), AttackUp = Hash("attack_up"), Appear1 = Hash("appear1"), Appear2 = Hash("appear2"), Appear3 = Hash("appear3"),
        Hold = Hash("hold"), Grabbed = Hash("grabbed"), Throw = Hash("throw"), Defend = Hash("defend"), DefendHit = Hash("defend_hit"),
        SmashDown = Hash("smash_down"), WinMoveStop = Hash("win_move_stop"), LoseMove = Hash("lose_move"), LoseMoveStop = Hash("lose_move_stop"),
        LoseContinue = Hash("lose_continue"), On = Hash("on"), Jump1 = Hash("jump1"), Jump2 = Hash("jump2"), Jump3 = Hash("jump3"),
        DashAttack = Hash("dash_attack"), PrepareRoll = Hash("prepare_roll"), Rolling = Hash("rolling"), EndRoll = Hash("end_roll"),
        Collect = Hash("collect"), LockedClick = Hash("locked_click"), ProgressingClick = Hash("progressing_click"), Ready = Hash("ready"),
        BeHit = Hash("be_hit"), Broken = Hash("broken"), Hp = Hash("hp"), Joke = Hash("joke"), Patrol = Hash("patrol"), Patrol2 = Hash("patrol2"),
        Crazy = Hash("crazy"), Active = Hash("active"), Deactive = Hash("deactive"), Break = Hash("break"), ForceBreak = Hash("force_break"),
        Hide = Hash("hide");
}
