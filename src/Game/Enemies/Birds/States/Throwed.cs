namespace WildFive.BirdStates;

/// <summary>How a bird is thrown.</summary>
/// <param name="Damage">To each enemy that it meets.</param>
/// <param name="RotateDistance">Of the rolling slide after the first landing.</param>
/// <param name="Sender">Meets it unharmed.</param>
public readonly record struct BirdThrow(HDirection Direction, int Damage, int Force, Parabola2 Parabola, float RotateDistance, int RollCount, Enemy? Sender);

/// <summary>Through the air against its will, a rolling slide, a slide on its back. Who slides off an edge falls on.</summary>
public sealed class Throwed(Bird owner) : BirdState(owner)
{
    private static readonly int _rollTrigger = Names.Hash("FallRotate");

    private readonly List<Enemy> _listEnemyHit = [];
    private BirdThrow _throw;
    private bool _throwRotated;

    public override bool Damageable => false;
    public override bool CanBeOverlaped => true;

    /// <summary>What the enemies show that it meets.</summary>
    public Template? BulletDamageEffect { private get; set; }

    public void Prepare(BirdThrow data)
    {
        _throw = data;
        _listEnemyHit.Clear();
        if (data.Sender != null) _listEnemyHit.Add(data.Sender);
    }

    public override void OnExit()
    {
        Owner.AnimationSpeed = 1;
        Owner.IgnoreOneWay(true);
    }

    public override void OnLanding()
    {
        Owner.SortingOrder = SortingOrders.Enemy; // a throw draws it over the hero
        Owner.BombObject.Node.Active = false; // it would lie in the earth
        Owner.StopMove();
        if (_throw.RotateDistance > 0 && !_throwRotated) RotateSlide();
        else Slide();
        _throwRotated = true;
    }

    public override void OnOutOfPlatform()
    {
        Owner.AnimationSpeed = 1;
        Owner.SetAnimationTrigger(FallTrigger);
        Owner.JumpDown(_throw.Parabola, _throw.Direction);
    }

    public override void OnEnterEnemy(Enemy enemy)
    {
        if (_throw.Damage <= 0 || _listEnemyHit.Contains(enemy)) return;
        enemy.OnDamaged(Owner, _throw.Damage, _throw.Force, _throw.Direction, Owner.Collider, BulletDamageEffect);
        _listEnemyHit.Add(enemy);
    }

    protected override void OnEnter()
    {
        Owner.FlyToCenter();
        Owner.IgnoreOneWay(false);
        Owner.SetAnimationTrigger(FallTrigger);
        _throwRotated = false;
    }

    private void RotateSlide()
    {
        Owner.SetAnimationTrigger(_rollTrigger);
        Owner.AnimationSpeed = Owner.LengthOf("FallRotate") / (_throw.RotateDistance / _throw.Parabola.SpeedX) * _throw.RollCount;
        Owner.HMoveBy(_throw.RotateDistance, _throw.Parabola.SpeedX, _throw.Direction, IfStill(Slide));
    }

    private void Slide()
    {
        Owner.AnimationSpeed = 1;
        Owner.SetAnimationTrigger(GroundTrigger);
        if (Config.SlideDistance <= 0 || _throw.Direction.IsNone()) Owner.LieDown();
        else Owner.HMoveBy(Config.SlideDistance, _throw.Parabola.SpeedX, _throw.Direction, IfStill(Owner.LieDown));
    }

    // A slide that was cut short ends as well.
    private Callback IfStill(Callback callback) => () =>
    {
        if (Owner.CurrentState(this)) callback();
    };
}
