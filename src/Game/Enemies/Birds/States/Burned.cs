namespace WildFive.BirdStates;

/// <summary>On fire: an effect stands in for it.</summary>
public sealed class Burned(Bird owner) : BirdState(owner)
{
    private Node? _burnObj;

    public override bool CanBeOverlaped => true;

    /// <summary>It does not get over this fire.</summary>
    public bool BurnDie { private get; set; }
    public float BurnDuration { private get; set; } // s

    public override void OnExit()
    {
        Owner.ShowFigure(true);
        if (BurnDie) Owner.SetShow(true);
        Owner.DestroyEffect(_burnObj);
        _burnObj = null;
    }

    protected override void OnEnter()
    {
        _burnObj = EffectFactory.BirdBurned.Create(Owner.Node.Position);
        _burnObj.SetDirection(Owner.Direction);
        _burnObj.Below<RigView>()!.Order = Owner.SortingOrder;
        Owner.ShowFigure(false); // only the burnt one is seen
        if (BurnDie) Owner.SetShow(false);
        _burnObj.Below<ClipPlayer>()?.Play(Names.Hash(BurnDie ? "BurnDie" : "Burn"));
    }

    protected override void OnUpdate()
    {
        if (Time < BurnDuration) return;
        if (BurnDie) Owner.Node.Destroy();
        else Owner.ChangeState(Owner.WanderState);
    }
}
