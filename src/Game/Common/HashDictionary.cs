/*
 * Turns the names of animation states into integers once, when the class is initialised, so that
 * code can ask for a state without hashing its name each time. Rhino hands such a value to
 * SetAnimationTrigger, and RhinoTrigger hands one to the lift's Play. A state that only one class
 * needs can be hashed there in the same way, as RhinoTrigger does with OpenDoor.
 */
using static WildFive.Engine.Names;

namespace WildFive;

/// <summary>The states that code plays directly.</summary>
public static class HashDictionary
{
    /// <summary>
    /// With nameof the field's own name is what gets hashed, so renaming a field also changes the
    /// state it asks for, and the compiler won't notice. Three fields spell their string out
    /// because it differs from their name: EndTime hashes "Endtime", while CrawAttackPrepare and
    /// CrawAttack hash "CrawlAttackPrepare" and "CrawlAttack". Switching these to nameof would give
    /// other hashes. The fields are readonly and not constants, as they come from a call, so they
    /// can't serve as case labels in a switch.
    /// </summary>
    public static readonly int
        Appear = Hash(nameof(Appear)), Disappear = Hash(nameof(Disappear)), Collect = Hash(nameof(Collect)), Blink = Hash(nameof(Blink)),
        Move = Hash(nameof(Move)), Move2 = Hash(nameof(Move2)), Stand = Hash(nameof(Stand)), Stand2 = Hash(nameof(Stand2)),
        PreAttack = Hash(nameof(PreAttack)), Attack = Hash(nameof(Attack)), AttackUp = Hash(nameof(AttackUp)), Boomerang = Hash(nameof(Boomerang)),
        PreBoomerang = Hash(nameof(PreBoomerang)), GetBoomerang = Hash(nameof(GetBoomerang)), Summon = Hash(nameof(Summon)), Die = Hash(nameof(Die)),
        Hit = Hash(nameof(Hit)), PreJump = Hash(nameof(PreJump)), Recovery = Hash(nameof(Recovery)), Idle = Hash(nameof(Idle)), Fly = Hash(nameof(Fly)),
        BeHold = Hash(nameof(BeHold)), Fall = Hash(nameof(Fall)), TouchGround = Hash(nameof(TouchGround)), StandUp = Hash(nameof(StandUp)),
        Stun = Hash(nameof(Stun)), Stun1 = Hash(nameof(Stun1)), Stun2 = Hash(nameof(Stun2)), Joke = Hash(nameof(Joke)),
        FallRotate = Hash(nameof(FallRotate)), GetStar = Hash(nameof(GetStar)), GetCoin = Hash(nameof(GetCoin)), AfterGetStars = Hash(nameof(AfterGetStars)),
        Leave = Hash(nameof(Leave)), Arrive = Hash(nameof(Arrive)), EndTime = Hash("Endtime"), ComeBack = Hash(nameof(ComeBack)), Down = Hash(nameof(Down)),
        Open = Hash(nameof(Open)), Close = Hash(nameof(Close)), Walk = Hash(nameof(Walk)), WalkDog = Hash(nameof(WalkDog)),
        NormalDog = Hash(nameof(NormalDog)), Normal = Hash(nameof(Normal)), SayDog = Hash(nameof(SayDog)), ThrowDog = Hash(nameof(ThrowDog)),
        Smile = Hash(nameof(Smile)), Jump = Hash(nameof(Jump)), WalkAttack = Hash(nameof(WalkAttack)), Action = Hash(nameof(Action)),
        Disappear3Stars = Hash(nameof(Disappear3Stars)), Rocket = Hash(nameof(Rocket)), DropBomb = Hash(nameof(DropBomb)), Autogun = Hash(nameof(Autogun)),
        SmashDown = Hash(nameof(SmashDown)), BeginSmashDown = Hash(nameof(BeginSmashDown)), Phase = Hash(nameof(Phase)), Begin = Hash(nameof(Begin)),
        Focus = Hash(nameof(Focus)), LockOn = Hash(nameof(LockOn)), Slide = Hash(nameof(Slide)), CrawAttackPrepare = Hash("CrawlAttackPrepare"),
        CrawAttack = Hash("CrawlAttack"), Crazy = Hash(nameof(Crazy)), Special = Hash(nameof(Special)), Unlock = Hash(nameof(Unlock)),
        Upgrade = Hash(nameof(Upgrade)), LevelUp = Hash(nameof(LevelUp)), MoveForward = Hash(nameof(MoveForward)), MoveBackward = Hash(nameof(MoveBackward)),
        Landing = Hash(nameof(Landing)), Talk = Hash(nameof(Talk)), SummonEnd = Hash(nameof(SummonEnd)), End = Hash(nameof(End)),
        PreSummon = Hash(nameof(PreSummon)), PhaseTransition = Hash(nameof(PhaseTransition));
}
