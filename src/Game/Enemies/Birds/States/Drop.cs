namespace WildFive.BirdStates;

/// <summary>Lets its bomb fall, and is a plain bird from then on.</summary>
public sealed class Drop(Bird owner) : BirdState(owner)
{
    protected override void OnEnter() => Owner.LetGo(Config.DropBullet)?.Get<BombBullet>()?.Init(Owner, HDirection.None);

    protected override void OnUpdate()
    {
        if (Time > Config.DropIdle) Owner.ChangeState(Owner.WanderState);
    }
}
