/*
 * Throws a ring of bullets that turns, widens and grows until it lies beyond the farthest corner
 * of the picture, and damages an enemy inside it no more than once. ElexSkill plays the sound and,
 * when the base skill fires, adds an ElexSkillController to the player's node. From then on the
 * controller works by itself in Frame: it grows the ring, sweeps for enemies and removes itself at
 * full radius. ElexYoyo stands apart from that: it shows, moves and triggers an animated node for
 * its callers.
 */
using System.Numerics;

namespace WildFive.HeroStates;

public sealed record ElexSkillData() : ScaledMove(DamageFactor: 3, Force: 1)
{
    public float BulletTime { get; init; } = 2; // s
    public float SkillTime { get; init; } = 3;
    public float GameSpeed { get; init; } = 0.5f;
    public Sound? Sound { get; init; }
    public Template? AttackEffect { get; init; }
    public Template? DamageEffect { get; init; }

    /// <summary>One of the ring.</summary>
    public required Template Bullet { get; init; }

    /// <summary>For the hero page.</summary>
    public required Template PreviewEffect { get; init; }
    public int BulletCount { get; init; } = 16;
    public float OffsetY { get; init; } = 0.9f; // of the middle over her feet
    public float StartRadius { get; init; } = 0.45f;
    public float ExtraRadius { get; init; } = 0.9f; // beyond the farthest corner of the picture

    // Speeds in a second, and what each frame adds to them, of which a second has 60
    public float ExpandSpeed { get; init; } = 10;
    /// <summary>
    /// Counted in sixtieths of a second: 0.1 a frame makes the ring 6 units a second faster with
    /// every second, whatever the real frame rate.
    /// </summary>
    public float ExpandAcc { get; init; } = 0.1f;
    public float RotateSpeed { get; init; } = 60;
    public float RotateAcc { get; init; } = 10;
    public float StartScale { get; init; } = 1;
    public float EndScale { get; init; } = 1.5f;
    public float ZoomSpeed { get; init; } = 0.2f;
    public float ZoomAcc { get; init; } = 0.05f;

    public ElexSkillData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage) };
}

/// <summary>A ring of yoyos that grows over the whole picture.</summary>
public sealed class ElexSkill(ElexSkillData data) : BaseSkill(data.BulletTime, data.SkillTime, data.GameSpeed)
{
    protected override Template? AttackEffectTemplate => data.AttackEffect;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(data.Sound);
    }

    protected override void OnFireBullet() => Player.Node.Add(new ElexSkillController(Player, data));
}

/// <summary>Turns and widens the ring. It hits everybody inside, once. In a pause it stands still.</summary>
public sealed class ElexSkillController : Component
{
    private const float FrameRate = 60; // of the accelerations
    private const float EndDelay = 0.1f, HExtra = 0.2f, VExtra = 0.1f; // s, units around the picture

    private readonly Player _player;
    private readonly ElexSkillData _data;
    private readonly List<Enemy> _damagedEnemies = [];
    private readonly Node[] _bullets;
    private readonly Vector3 _centerPos;
    private readonly Func<Node, bool> _isInside;
    private readonly Callback<Enemy> _hit;
    private readonly float _maxRadius;
    private float _radius, _expandSpeed, _angle = 90, _rotateSpeed, _scale, _zoomSpeed;

    public ElexSkillController(Player player, ElexSkillData data)
    {
        (_player, _data, _isInside, _hit) = (player, data, IsInside, Hit);
        (_radius, _expandSpeed, _rotateSpeed, _scale, _zoomSpeed) = (data.StartRadius, data.ExpandSpeed, data.RotateSpeed, data.StartScale, data.ZoomSpeed);
        _centerPos = player.Node.Position + new Vector3(0, data.OffsetY, 0);
        var toSide = Math.Max(_centerPos.X - CameraManager.CameraLeft, CameraManager.CameraRight - _centerPos.X);
        var toEdge = Math.Max(_centerPos.Y - CameraManager.CameraBottom, CameraManager.CameraTop - _centerPos.Y);
        // Distance from the middle to the farthest corner: with 8 to the farther side and 6 to the
        // farther edge the root is 10, and 0.9 more gives 10.9. It is measured once, so a camera
        // that moves later does not change it.
        _maxRadius = MathF.Sqrt(toSide * toSide + toEdge * toEdge) + data.ExtraRadius;
        // The copies hang under the effect parent, not under this node, so Destroyed has to clear
        // them away.
        _bullets = [.. Enumerable.Range(0, data.BulletCount).Select(_ => data.Bullet.Copy(EffectManager.ParentTransform))];
        PlaceBullets();
    }

    protected override void Frame()
    {
        if (MainGame.Instance is not { Paused: false }) return;
        Grow(Clock.RealDelta, Clock.RealDelta * FrameRate);
        var (left, bottom, right, top) = Camera.Main!.Sight;
        BaseSkillController.Sweep(new(left - HExtra, bottom - VExtra, right + HExtra, top + VExtra), _isInside, _hit);
        if (_radius >= _maxRadius) RemoveNow();
    }

    protected override void Destroyed()
    {
        // The bullets outlast the controller by 0.1 s, each with a delayed call of its own.
        foreach (var bullet in _bullets)
            if (bullet.Exists()) bullet.DelayCall(EndDelay, bullet.Destroy);
    }

    private void Grow(float seconds, float frames)
    {
        _expandSpeed += _data.ExpandAcc * frames;
        _radius += seconds * _expandSpeed;
        // At full radius the bullets keep their last place. Frame still sweeps once with this
        // final radius before it removes the controller.
        if (_radius >= _maxRadius) return;
        _rotateSpeed += _data.RotateAcc * frames;
        _angle += seconds * _rotateSpeed;
        _zoomSpeed += _data.ZoomAcc * frames;
        _scale = Math.Min(_scale + seconds * _zoomSpeed, _data.EndScale);
        PlaceBullets();
    }

    private void PlaceBullets()
    {
        for (var i = 0; i < _bullets.Length; i++)
        {
            // At the start bullet 0 stands at 90 degrees, straight above the middle, and the
            // others follow in equal steps: of 16, each is 22.5 degrees further, so bullet 4 is at
            // 180, on the left.
            var angle = float.DegreesToRadians(_angle + 360f * i / _bullets.Length);
            _bullets[i].Position = _centerPos + _radius * new Vector3(MathF.Cos(angle), MathF.Sin(angle), 0);
            _bullets[i].Scale = new(_scale);
        }
    }

    private bool IsInside(Node node) => Vector2.Distance(new(node.Position.X, node.Position.Y), new(_centerPos.X, _centerPos.Y)) < _radius;

    private void Hit(Enemy enemy)
    {
        // An enemy is listed only when OnDamaged2 returns true. After a refusal it stays off the
        // list and is tried again in the next frame that finds it inside.
        if (!_damagedEnemies.Contains(enemy) && enemy.OnDamaged2(_player.MakeSkillDamage(_data, enemy, _data.DamageEffect))) _damagedEnemies.Add(enemy);
    }
}

/// <summary>The yoyo that she throws in her blows: a thing of its own beside her.</summary>
public sealed class ElexYoyo : Component, IClipListener
{
    private ClipPlayer? _animator;

    public Callback? DoneCallback { get; set; }

    /// <summary>
    /// Looked up at first use and then kept. The search takes in inactive nodes, so the yoyo may
    /// still be hidden at that time.
    /// </summary>
    private ClipPlayer Animator => _animator ??= Node.Below<ClipPlayer>(inactive: true)!;

    public void SetShow(bool show) => Node.Parent!.Active = show;
    public void SetTransform(Node target) => (Node.Parent!.Position, Node.Parent.Scale) = (target.Position, target.Scale);
    public void SetPosition(Vector3 position) => Node.Parent!.Position = position;
    public void SetTrigger(int trigger) => Animator.Fire(trigger);
    public void SetAnimationSpeed(float speed) => Animator.Speed = speed;
    public void OnAnimationFinished() => DoneCallback?.Invoke();

    void IClipListener.ClipReached(string moment, int value)
    {
        // The clip must carry the method's name as its moment. Renaming the method without
        // changing the clips would silence DoneCallback.
        if (moment == nameof(OnAnimationFinished)) OnAnimationFinished();
    }
}
