/*
 * Hides the soldier's figure and shows a burning copy beside him, which OnUpdate keeps at his
 * position. A living soldier burns for BurnTime and then resets; for a dead one, OnEnter plays the
 * death clip and sets delayed calls that remove effect and body.
 */
namespace WildFive.SoldierStates;

/// <summary>On fire: an effect stands in for him.</summary>
public sealed class Burned : Agent
{
    private const float MinTime = 0.01f, DieTime = 1, DieEffectTime = 4 / 3f; // s

    private Node? _effect;
    private float _remainTime; // s

    /// <summary>
    /// Must be set before the state is entered, as OnEnter copies it. Ignored for the dead.
    /// </summary>
    public float BurnTime { private get; set; } = -1;

    public override bool Damageable => !Owner.Died;
    public override bool CanBeOverlaped => Owner.Died;
    public override bool CanBeGrabbed => !Owner.Died;
    public override bool FallWhenLostPlatform => !Owner.Died;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(SoundID.EnemyBurned);
        Owner.StopMove();
        if (Owner.IsAir) Owner.JumpDown(SoldierConfig.FallParabola, HDirection.None);
        _effect = EffectFactory.GetBurned(Owner.EnemyType).CreateSibling(Owner.Node, null, flip: Owner.Node.LeftDir());
        var burnt = _effect.Below<RigView>()!;
        (burnt.Drawing, burnt.Order) = (SkinFactory.BurntFigureOf(Owner.EnemyType), Owner.SortingOrder); // most kinds share one effect
        Owner.ShowFigure(false); // only the burnt one is seen
        // OnUpdate skips times of zero or less, so the minimum makes sure that a living soldier's
        // fire ends. The -1 leaves the end of a dead one to the delayed calls.
        _remainTime = Owner.Died ? -1 : Math.Max(BurnTime, MinTime);
        if (!Owner.Died) return;
        _effect.Below<ClipPlayer>()!.Play(Names.Hash("BurnDie"));
        // Each call hangs on the node it destroys: the body goes after 1 second, while the
        // effect's own call comes at 4/3.
        _effect.DelayCall(DieEffectTime, _effect.Destroy);
        Owner.Node.DelayCall(DieTime, Owner.Node.Destroy);
    }

    public override void OnUpdate()
    {
        _effect?.Position = Owner.Node.Position;
        if (_remainTime <= 0) return;
        _remainTime -= Clock.Delta;
        if (_remainTime > 0) return;
        EndEffect();
        if (!Owner.Died) Owner.OnReset();
    }

    public override void OnExit()
    {
        EndEffect();
        Owner.ShowFigure(true);
        base.OnExit();
    }

    private void EndEffect()
    {
        Owner.DestroyEffect(_effect);
        _effect = null;
    }
}
