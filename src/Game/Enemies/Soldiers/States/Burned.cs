namespace WildFive.SoldierStates;

/// <summary>On fire: an effect stands in for him.</summary>
public sealed class Burned : Agent
{
    private const float MinTime = 0.01f, DieTime = 1, DieEffectTime = 4 / 3f; // s

    private Node? _effect;
    private float _remainTime; // s

    public float BurnTime { private get; set; } = -1;

    public override bool Damageable => !Owner.Died;
    public override bool CanBeOverlaped => Owner.Died;
    public override bool CanBeGrabbed => !Owner.Died;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(SoundID.EnemyBurned);
        Owner.StopMove();
        var effect = EffectFactory.GetBurned(Owner.EnemyType).CreateSibling(Owner.Node, null, flip: Owner.Node.LeftDir());
        Owner.ShowFigure(false); // only the burnt one is seen
        if (Owner.Died)
        {
            Owner.SetShow(false);
            effect.Below<ClipPlayer>()!.Play(Names.Hash("BurnDie"));
            effect.DelayCall(DieEffectTime, effect.Destroy);
            Owner.Node.DelayCall(DieTime, Owner.Node.Destroy);
            _remainTime = -1;
            return;
        }
        (_effect, _remainTime) = (effect, Math.Max(BurnTime, MinTime));
    }

    public override void OnUpdate()
    {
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
