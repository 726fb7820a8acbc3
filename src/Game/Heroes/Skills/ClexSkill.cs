/*
 * Runs a special skill whose laser turns with the figure's arm. ClexSkill keeps one laser, made at
 * the first use, and one damage record that both passes share. BaseSkill's clock fires the beam
 * and drives it each frame, while animation events start the way back and the end.
 * ClexLaserController goes through its phases by swapping one delegate: growing, attacking,
 * fading, then ghosts only. It looks for enemies along the swept arc, has ClexSkill.OnDamageEnemy
 * hurt them, and remembers those hit until the way back. ClexLaserPreview shares only the placing
 * of the beam.
 */
using System.Numerics;

namespace WildFive.HeroStates;

public sealed record ClexSkillData() : ScaledMove(DamageFactor: 3)
{
    /// <summary>
    /// Counted from the skill's start: with these defaults the beam appears at 2 and all ends at 3,
    /// which leaves it one second, 0.1 of it for growing.
    /// </summary>
    public float BulletTime { get; init; } = 2; // s
    public float SkillTime { get; init; } = 3;
    /// <summary>
    /// BaseSkill plays the hero's animation at 1 / GameSpeed, here 2, to make up for the slowed
    /// world, so this can't be 0.
    /// </summary>
    public float GameSpeed { get; init; } = 0.5f;
    public float LaserTime { get; init; } = 0.1f; // until it has its full length
    public Template? AttackEffect { get; init; }
    public Sound? Sound { get; init; }

    /// <summary>Hangs on the enemy until the laser comes back.</summary>
    public Template? DamageEffect { get; init; }
    public required Template Bullet { get; init; }

    /// <summary>For the hero page.</summary>
    public required Template LaserPreview { get; init; }
    public float SecondDamageFactor { get; init; } = 3;
    public int SecondForce { get; init; } = 999;
    public int SecondDamage { get; init; }
    public Template? SecondDamageEffect { get; init; }

    /// <summary>
    /// Gives a copy and leaves this record as it is. SecondDamage is 0 by default until it is
    /// scaled here.
    /// </summary>
    public ClexSkillData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage), SecondDamage = Scale(SecondDamageFactor, baseDamage) };
}

/// <summary>A laser that his arm sweeps over the sky and back. On its way back it hits for good.</summary>
public sealed class ClexSkill(ClexSkillData data) : BaseSkill(data.BulletTime, data.SkillTime, data.GameSpeed)
{
    private readonly List<Node> _damageEffects = [];
    /// <summary>
    /// Null until the first use, then kept: later uses only switch its node on and off.
    /// </summary>
    private ClexLaserController? _laserController;
    private DamageData3 _damageData = null!; // made with the laser
    private bool _isReverse;

    protected override bool HasShake => false;
    protected override Template? AttackEffectTemplate => data.AttackEffect;

    public override void OnEnter()
    {
        base.OnEnter();
        // The same object serves again, and its last use may have ended on the way back.
        _isReverse = false;
        if (_laserController == null) MakeLaser();
        Load(data.Damage, data.Force, null, isFinal: false);
        _laserController!.Play();
    }

    public override void OnExit()
    {
        _laserController!.Node.Active = false;
        // Stopped here too, since the sound loops and the skill can end before ClexFinishAttack
        // comes.
        SoundManager.StopSound(data.Sound);
        foreach (var effect in _damageEffects) Player.DestroyEffect(effect);
        _damageEffects.Clear();
        _laserController.Clear();
        base.OnExit();
    }

    /// <returns>Whether he was hit.</returns>
    public bool OnDamageEnemy(Enemy enemy)
    {
        if (!enemy.Damageable) return false;
        _damageData.SetDirection(left: enemy.Node.Position.X < Player.Node.Position.X);
        _damageData.SetAABB(enemy.Collider);
        if (!enemy.OnDamaged(_damageData)) return false;
        // On the way out an effect is hung on the enemy; on the way back the one whose parent he
        // is gets destroyed. Those of enemies not hit again wait for OnExit.
        if (!_isReverse && data.DamageEffect != null) _damageEffects.Add(data.DamageEffect.CreateLocal(enemy.Node));
        else if (_isReverse && _damageEffects.Find(effect => effect.Exists() && effect.Parent == enemy.Node) is { } old)
        {
            _damageEffects.Remove(old);
            old.Destroy();
        }
        return true;
    }

    protected override void OnFireBullet()
    {
        SoundManager.PlaySound(data.Sound, loop: true);
        _laserController!.Node.Active = true;
        _laserController.OnAppear();
    }

    protected override void OnUpdate2()
    {
        // The base may fire, and then the beam starts to grow in this same frame; or it may end
        // the skill, and then the beam must stay still.
        base.OnUpdate2();
        if (!IsExited) _laserController!.OnUpdate();
    }

    private void MakeLaser()
    {
        var laser = data.Bullet.Copy();
        _laserController = laser.Get<ClexLaserController>()!;
        _laserController.Construct(this, Player, data.LaserTime);
        laser.Active = false;
        _damageData = DamageData3.Create(Player);
        Player.Node.Below<RigView>()!.Node.GetOrAddComponent<AnimationEventHandler>().Callback = OnMoment;
    }

    private void OnMoment(AnimationEventType type)
    {
        // The handler keeps this callback after the skill is over, so events can come while it
        // isn't running.
        if (IsExited) return;
        if (type == AnimationEventType.ClexReverseAttack)
        {
            _isReverse = true;
            Load(data.SecondDamage, data.SecondForce, data.SecondDamageEffect, isFinal: true);
            _laserController!.OnReverseAttack();
        }
        else if (type == AnimationEventType.ClexFinishAttack)
        {
            SoundManager.StopSound(data.Sound);
            _laserController!.OnFinishAttack();
        }
    }

    private void Load(int damage, int force, Template? effect, bool isFinal)
    {
        // One record serves every hit, so each pass must set all of these anew, or the first would
        // inherit the final hit of the last use.
        _damageData.SetDamage(damage);
        _damageData.SetForce(force);
        _damageData.SetEffectTemplate(effect);
        _damageData.SetForceDamage(isFinal);
        _damageData.SetSpecialSkill(isFinal);
        _damageData.SetCritical(isFinal);
    }
}

/// <summary>The beam: it grows out of the muzzle, follows it, hits whom it passes over, and fades away. Its first child is the glow around it.</summary>
public sealed class ClexLaserController : Component
{
    private const float OverlayMinAlpha = 0.1f, OverlayFadeDuration = 0.01f, LaserFadeDuration = 0.1f; // s
    private const float AngleStep = 5, Reach = 20;                                                    // degrees between two tests, units
    private const float GhostAngleStep = 1, GhostStartAlpha = 0.25f, GhostAlphaStep = 0.025f, GhostFadeSpeed = 1;
    private const string Muzzle = "muzzle";

    private readonly LaserGhostController _ghostController = new();
    private readonly List<Enemy> _damagedEnemies = [];
    private readonly Func<Enemy, bool> _isNew;
    private SpriteView _laser = null!, _overlay = null!; // found when created
    private RigView _rig = null!;                        // set by Construct
    private ClexSkill _clexSkill = null!;
    private Callback _update = Statics.DefaultCallback;
    private float _laserLength, _overlayDeltaLength, _overlayStartAlpha, _appearTime, _time, _lastAngle;
    private Vector2 _lastPosition;

    /// <summary>
    /// Built here because a field initializer can't use another instance field.
    /// </summary>
    public ClexLaserController() => _isNew = enemy => enemy.Damageable && !_damagedEnemies.Contains(enemy);

    private Vector2 Origin => new(Node.Position.X, Node.Position.Y);

    public void Construct(ClexSkill skill, Player player, float appearTime)
    {
        (_clexSkill, _rig, _appearTime) = (skill, player.Node.Below<RigView>()!, appearTime);
        // _laserLength is the full length, which Created reads before SetLength changes the width.
        _ghostController.Construct(Node, EffectManager.ParentTransform, EffectFactory.ClexLaserGhost, _laserLength, GhostAngleStep, GhostStartAlpha,
            GhostAlphaStep, GhostFadeSpeed);
    }

    public void Play()
    {
        Place(Node, _rig);
        _ghostController.Play();
        _damagedEnemies.Clear();
        // The last use may have left a fading delegate here, which must not run before OnAppear
        // sets the next.
        _update = Statics.DefaultCallback;
    }

    public void OnAppear()
    {
        SetLength(0);
        Follow();
        _laser.SetAlpha(1);
        _overlay.SetAlpha(_overlayStartAlpha);
        (_time, _update) = (0, UpdateAppear);
    }

    public void OnUpdate() => _update();
    /// <summary>
    /// Forgetting them lets the same enemies be hit once more on the way back.
    /// </summary>
    public void OnReverseAttack() => _damagedEnemies.Clear();
    public void OnFinishAttack() => (_time, _update) = (0, UpdateDisappear);
    public void Clear() => _ghostController.Clear();

    public void SetLength(float length)
    {
        RendererHelper.SetWidth(_laser, length);
        // With a laser of 10 and a glow of 12, a length of 5 gives the glow 7; at 0 both have no
        // width.
        RendererHelper.SetWidth(_overlay, length > 0 ? length + _overlayDeltaLength : 0);
    }

    protected override void Created()
    {
        (_laser, _overlay) = (Node.Get<SpriteView>()!, Node.Children[0].Get<SpriteView>()!);
        (_laserLength, _overlayDeltaLength, _overlayStartAlpha) = (_laser.Size.X, _overlay.Size.X - _laser.Size.X, _overlay.Tint.A);
    }

    private void UpdateAppear()
    {
        Follow();
        _time += Clock.RealDelta;
        SetLength(_laserLength * Math.Min(_time / _appearTime, 1));
        if (_time < _appearTime) return;
        (_lastPosition, _lastAngle, _time, _update) = (Origin, Node.Angle, 0, UpdateAttack);
        // Nobody is hit before the beam has its full length. The arc is 0, so this tests a single
        // line.
        Sweep(Origin, Node.Angle, 0, skipStart: false);
    }

    private void UpdateAttack()
    {
        Follow();
        // The mean is kept, not the muzzle itself, so it trails: from 0, with the muzzle at 2 and
        // then at 4, it is 1 and then 2.5.
        _lastPosition = (_lastPosition + Origin) / 2;
        // The remainder takes the short way round: from 350 to 10 degrees is 20, not -340. The
        // start angle was already tested as the end of the last sweep.
        Sweep(_lastPosition, _lastAngle, MathF.IEEERemainder(Node.Angle - _lastAngle, 360), skipStart: true);
        _lastAngle = Node.Angle;
        _time += Clock.RealDelta;
        // Runs from 0 up to 2 over two durations, and the second half is mirrored below: 0.005 s
        // and 0.015 s both give 0.5.
        var share = _time / OverlayFadeDuration % 2; // flickers
        _overlay.SetAlpha(_overlayStartAlpha + (OverlayMinAlpha - _overlayStartAlpha) * (share < 1 ? share : 2 - share));
    }

    private void UpdateDisappear()
    {
        Follow();
        _time += Clock.RealDelta;
        // After 0.025 s, 0.75 is left. Max ends on an exact 0, so the comparison below is sure to
        // hold.
        var left = Math.Max(1 - _time / LaserFadeDuration, 0);
        _laser.SetAlpha(left);
        _overlay.SetAlpha(left * OverlayMinAlpha);
        if (left == 0) _update = UpdateGhost;
    }

    // His arm moves on, but sweeps nothing any more.
    private void UpdateGhost() => _ghostController.FadeGhosts(Clock.RealDelta);

    private void Follow()
    {
        Place(Node, _rig);
        _ghostController.Update(Clock.RealDelta);
    }

    /// <summary>Lays a beam before the muzzle of a figure.</summary>
    internal static void Place(Node laser, RigView rig)
    {
        laser.Position = new(rig.Point(Muzzle), 0);
        laser.Angle = rig.Turn(Muzzle) - 90; // his arm was drawn hanging down
    }

    // So many lines over the arc that nobody slips through.
    private void Sweep(Vector2 from, float angle, float arc, bool skipStart)
    {
        var candidates = MainGame.GetEnemiesInScreen(_isNew);
        if (!skipStart) Test(from, angle, candidates);
        // An arc of 12 degrees gets 3 lines, at 4, 8 and 12: the gaps stay under AngleStep and the
        // last line lies on the end angle.
        var lines = arc == 0 ? 0 : (int)(Math.Abs(arc) / AngleStep) + 1;
        for (var i = 1; i <= lines && candidates.Count > 0; i++) Test(from, angle + arc * i / lines, candidates);
        Cache.ReturnEnemyList(candidates);
    }

    private void Test(Vector2 from, float angle, List<Enemy> candidates)
    {
        var to = from + Reach * new Vector2(MathF.Cos(float.DegreesToRadians(angle)), MathF.Sin(float.DegreesToRadians(angle)));
        // Backwards, because enemies are removed from the list on the way.
        for (var i = candidates.Count - 1; i >= 0; i--)
        {
            var enemy = candidates[i];
            if (!enemy.Collider.Bounds.IsMet(from, to, out _)) continue;
            // One try for each enemy in a sweep. Only those hurt are remembered, so one whom the
            // hit didn't take is tried again in the next.
            candidates.RemoveAt(i);
            if (_clexSkill.OnDamageEnemy(enemy)) _damagedEnemies.Add(enemy);
        }
    }
}

/// <summary>A beam that only follows the muzzle of the figure above it.</summary>
public sealed class ClexLaserPreview : Component
{
    /// <summary>
    /// Placed at once, without waiting for the end of a frame.
    /// </summary>
    protected override void SwitchedOn() => Follow();
    protected override void AfterFrame() => Follow();

    private void Follow() => ClexLaserController.Place(Node, Node.Parent!.Get<RigView>()!);
}
