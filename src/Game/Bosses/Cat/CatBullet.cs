/*
 * Gives the thrown things one life cycle: SwitchedOn resets the state, Frame counts the age, and a
 * touch, the age limit or Cancel leads to FinishBullet, which deals the damage, shows the blast
 * and calls OnFinished. Subclasses supply damage, force and radius from the cat's config and add
 * their own movement. Those that smoke hide themselves when finished and keep their node active
 * until the trail has faded. The rocket also has to be started with Construct once it is in place.
 */
using System.Numerics;

namespace WildFive;

/// <summary>What the cat throws. It is used again: it ends once, by what it touches or by its age, and rests until it is thrown anew.</summary>
public abstract class CatBullet : BaseEnemyBullet
{
    public const float LifeTime = 5; // s

    protected const float Linger = 2; // s that its smoke is to be seen

    private float _lifeTime;
    private Entity? _hitEntity;
    /// <summary>
    /// Stops a second ending. A smoking bullet stays active for a while after its end and goes on
    /// ageing: finished at 4 s, it passes LifeTime at 5 s and calls FinishBullet again, which must
    /// do nothing.
    /// </summary>
    private bool _isFinished;

    public required Template FxTemplate { get; init; }

    protected static CatConfig Config => Cat.Instance.Config;
    protected virtual int Damage => 0;
    protected virtual int Force => 0;
    protected virtual float Radius => 0;
    protected virtual bool IgnoreOneWay => false;

    public override void Cancel() => FinishBullet(playFX: true, deactiveObj: true);

    protected void FinishBullet(bool playFX, bool deactiveObj)
    {
        if (_isFinished) return;
        _isFinished = true;
        // Either the direct hit or the blast hurts, not both. The blast is also tested when the
        // age limit ends the bullet; then only the effect is left out.
        if (_hitEntity != null) DealDamage(_hitEntity);
        else if (Radius > 0 && MainGame.MainPlayer is { } player && IsNear(player.Collider.Bounds)) DealDamage(player);
        if (playFX) FxTemplate.Create(Node.Position + FxTemplate.Prototype.LocalPosition);
        OnFinished(deactiveObj);
    }

    protected virtual void OnFinished(bool deactiveObj)
    {
        if (deactiveObj) Node.Active = false;
    }

    /// <summary>
    /// Has to clear everything from the last throw, or a bullet used again would count as finished
    /// from the start.
    /// </summary>
    protected override void SwitchedOn() => (_lifeTime, _hitEntity, _isFinished) = (0, null, false);

    protected override void Touched(ContactBox other)
    {
        // Platforms end the bullet as the player does, except one-way platforms for a bullet that
        // ignores them. Other contacts are passed through.
        if (other.IsPlayer()) _hitEntity = other.Node.Get<Entity>();
        else if (!other.IsPlatform() || (IgnoreOneWay && other.IsOnewayPlatform())) return;
        FinishBullet(playFX: true, deactiveObj: true);
    }

    protected override void Frame()
    {
        _lifeTime += Clock.Delta;
        if (_lifeTime > LifeTime) FinishBullet(playFX: false, deactiveObj: true);
    }

    protected override void ShowShapes() => GizmosHelper.DrawCircle(Node.Position, Radius, angleStep: 12, MyColor.Cyan);

    private bool IsNear(Bounds body)
    {
        var place = new Vector2(Node.Position.X, Node.Position.Y);
        // Measures to the four corners of the body, not to its edges. With radius 1, a corner 0.6
        // across and 0.7 up is about 0.92 away and counts; one at exactly 1 does not.
        bool Reaches(float x, float y) => Vector2.Distance(place, new(x, y)) < Radius;
        return Reaches(body.Right, body.Top) || Reaches(body.Left, body.Top) || Reaches(body.Left, body.Bottom) || Reaches(body.Right, body.Bottom);
    }

    /// <summary>
    /// The blow points away from the bullet: one to the right of the player strikes to the left.
    /// </summary>
    private void DealDamage(Entity entity) =>
        entity.OnDamaged(Cat.Instance, Damage, Force, Node.Position.X > MainGame.MainPlayer!.CenterPosition.X ? HDirection.Left : HDirection.Right);
}

/// <summary>Straight ahead, as it was turned.</summary>
public sealed class CatAutoBullet : CatBullet
{
    protected override int Damage => Config.AutoBulletDamage;
    protected override int Force => Config.AutoBulletForce;
    protected override float Radius => Config.AutoBulletDamageRadius;

    protected override void Frame()
    {
        base.Frame();
        // At -35 degrees the direction is about (0.82, -0.57), so speed 9 gives some 7.4 units
        // ahead and 5.2 down each second.
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Node.Angle));
        Node.Position += new Vector3(cos, sin, 0) * (Config.AutoBulletSpeed * Clock.Delta);
    }
}

/// <summary>Leaves a trail that is still there when it is gone itself.</summary>
public abstract class CatSmokingBullet : CatBullet
{
    public required Emitter Trail { get; init; }
    public required View Picture { get; init; }

    protected bool IsShown
    {
        get => Picture.Enabled;
        // All three change together, so that a hidden bullet neither smokes nor touches anyone.
        set => Trail.Emits = Picture.Enabled = Node.Get<ContactBox>()!.Enabled = value;
    }

    protected override void SwitchedOn()
    {
        base.SwitchedOn();
        IsShown = true;
    }

    protected override void OnFinished(bool deactiveObj)
    {
        IsShown = false;
        // Does not call the base, which would switch the node off at once and take the smoke with
        // it. A puff lives 0.5 s, so Linger is long enough for the last one.
        Node.DelayCall(Linger, () => Node.Active = false);
        Cat.ShakeCamera();
        SoundManager.PlaySound(Sounds.Explosion);
    }
}

/// <summary>Straight down.</summary>
public sealed class CatBomb : CatSmokingBullet
{
    protected override int Damage => Config.BombDamage;
    protected override int Force => Config.BombForce;
    protected override float Radius => Config.BombDamageRadius;

    protected override void Frame()
    {
        base.Frame();
        // Stops once hidden, so the fading smoke stays where the bomb burst.
        if (IsShown) Node.TranslateY(-Config.BombFallSpeed * Clock.Delta);
    }
}

/// <summary>A little way ahead, and then in a bend to where its mark is when it is fired.</summary>
public sealed class CatRocket : CatSmokingBullet
{
    private const int LengthSteps = 20;
    private const float LongWay = 10, LongestWay = 20, Gain = 5; // a long flight is quicker, by so many units at most

    private Node? _targetObj;
    private Vector3 _lastPos;
    private Tween? _tween;

    protected override int Damage => Config.RocketDamage;
    protected override int Force => Config.RocketForce;
    protected override float Radius => Config.RocketDamageRadius;
    protected override bool IgnoreOneWay => true;

    /// <summary>
    /// Call it when the rocket has been placed and turned, since start and side are read here. The
    /// rocket takes over the mark and destroys it at its end.
    /// </summary>
    public void Construct(Node targetObj)
    {
        _targetObj = targetObj;
        _lastPos = Node.Position;
        var side = Node.LeftDir() ? -1 : 1;
        (Picture.Node.Scale, Picture.Node.Angle) = (new(side), side < 0 ? 180 : 0); // it turns into its way, and begins upright on either side
        var start = Node.Position + new Vector3(side * Config.RocketInitLength, 0, 0);
        // The control point is mirrored with the side: facing left with (3, 1, 0), it lies 3 units
        // further left and 1 up.
        var curve = new QuadBezier(start, start + Config.RocketBezierControlPoint * new Vector3(side, 1, 0), targetObj.Position);
        _tween = Node.MoveTo(start, Config.RocketInitLength / Config.RocketSpeed).Eased(Eases.Linear).OnDone(() => Fly(curve));
    }

    protected override void Frame()
    {
        base.Frame();
        var way = Node.Position - _lastPos;
        // Without movement there is no direction; Atan2(0, 0) would turn the picture to the right.
        if (way == Vector3.Zero) return;
        Picture.Node.Angle = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        _lastPos = Node.Position;
    }

    protected override void OnFinished(bool deactiveObj)
    {
        // First of all, or the hidden rocket would fly on while its smoke fades.
        _tween.SafeKill();
        if (_targetObj.Exists()) _targetObj.Destroy();
        base.OnFinished(deactiveObj);
    }

    private void Fly(QuadBezier curve)
    {
        var length = curve.GetApproximateLength(LengthSteps);
        // Up to 10 units nothing is taken off; 15 counts as 12.5 and 20 as 15, and beyond that it
        // stays at 5 less. At speed 8, a way of 15 takes about 1.56 s instead of 1.88 s.
        length -= Gain * Math.Clamp((length - LongWay) / (LongestWay - LongWay), 0, 1);
        // Arriving counts as a hit: Cancel makes it burst at the mark even if it has touched
        // nothing.
        _tween = curve.Play(Node, length / Config.RocketSpeed, realTime: false).OnDone(Cancel);
    }
}
