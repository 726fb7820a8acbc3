/*
 * Sends a whirlwind to each side of the picture, while the dark overlay fades and a stun effect
 * follows. FlexSkill times the overlay and the stun in OnUpdate2, each once per entry, and adds a
 * FlexSkillController when the base skill fires. The controller grows a single Whirl, then Split
 * strikes those in its width, makes the second and lets both run outward. Their hits go through
 * the controller's one list of damaged enemies, so nobody is damaged twice.
 */
using System.Numerics;
using WildFive.Core;

namespace WildFive.HeroStates;

public sealed record FlexSkillData() : ScaledMove(DamageFactor: 3, Force: 99)
{
    public float BulletTime { get; init; } = 1; // s
    public float SkillTime { get; init; } = 3.3f;
    public float GameSpeed { get; init; } = 0.5f;
    public Sound? Sound { get; init; }
    public Template? AttackEffect { get; init; }
    public Template? DamageEffect { get; init; }

    public required Template Tornado { get; init; }
    public float TornadoWidth { get; init; } = 9;
    public float TornadoStartScale { get; init; }
    public float TornadoEndScale { get; init; } = 2.25f;
    public float TornadoZoomDuration { get; init; } = 0.2f;
    public float TornadoSpeed { get; init; } = 10;
    public float TornadoAcc { get; init; } = 5;
    public float TornadoMaxSpeed { get; init; } = 20;
    public float TornadoFadeDistance { get; init; } // from the edge of the picture
    public float TornadoFadeDuration { get; init; } = 0.5f;
    public float TornadoEndOffset { get; init; } = 9;

    // The dark goes away. It covers the whole picture: more than three blinks a second could make people with epilepsy ill.
    public float BlinkDelay { get; init; } = 0.1f;
    public float BlinkDuration { get; init; } = 1;
    public int BlinkCount { get; init; } = 1;

    // He is dizzy afterwards
    public Template? StunEffect { get; init; }
    public Vector2 StunOffset { get; init; } = new(-0.1f, 1.8f);
    public float StunDelay { get; init; } = 5f / 3;
    public float StunDuration { get; init; } = 4f / 3;

    public FlexSkillData Of(int baseDamage) => this with { Damage = Scale(DamageFactor, baseDamage) };
}

/// <summary>Spins until two whirlwinds carry everybody off.</summary>
public sealed class FlexSkill(FlexSkillData data) : BaseSkill(data.BulletTime, data.SkillTime, data.GameSpeed)
{
    private const float Done = -1, StunFade = 0.5f; // s

    /// <summary>
    /// Pending while above zero; Done switches it off. OnEnter lifts a blink delay of 0 to the
    /// smallest positive float, so that it still counts as pending.
    /// </summary>
    private float _stunDelay, _blinkDelay; // s

    protected override bool HasShake => false;
    protected override Template? AttackEffectTemplate => data.AttackEffect;

    public override void OnEnter()
    {
        base.OnEnter();
        SoundManager.PlaySound(data.Sound);
        (_stunDelay, _blinkDelay) = (data.StunEffect != null ? data.StunDelay : Done, Math.Max(data.BlinkDelay, float.Epsilon));
    }

    protected override void OnFireBullet() => Player.Node.Add(new FlexSkillController(Player, data));

    protected override void OnUpdate2()
    {
        base.OnUpdate2();
        if (_stunDelay > 0 && Time >= _stunDelay)
        {
            _stunDelay = Done;
            PlayStun();
        }
        if (_blinkDelay <= 0 || Time < _blinkDelay) return;
        _blinkDelay = Done;
        Blink();
    }

    private void PlayStun()
    {
        var effect = Player.AddSiblingEffect(data.StunEffect, data.StunOffset)!;
        // The clip is sped up by as much as the skill slows the game: at 0.5 its speed doubles, to
        // keep pace with the unscaled wait below.
        if (effect.Below<ClipPlayer>() is { } player) player.Speed /= data.GameSpeed;
        var colour = ColorAdapter.Get(effect.Below<View>()!.Node);
        effect.PlayAction(Sequence.Create(Delay.Create(data.StunDuration),
            CallFuncFloat.Create(LerpFloatController.Create(1, 0, StunFade), colour.SetAlphaFactor)),
            UpdateType.LateUpdate, TimeType.UnscaledIfGreaterThanZero, destroyObject: true);
    }

    // Away and back, so many times, and away in the end.
    private void Blink()
    {
        var overlay = MainGame.PlayerSpecialSkillOverlay!;
        // Each blink is a fade out, with a fade in between two of them, so 2n - 1 phases share the
        // duration: 1 blink is a single fade of 1 s, 2 blinks are out, in and out of a third each.
        // BlinkCount must be at least 1, as Range throws on a negative count.
        var (view, time) = (overlay.Get<SpriteView>()!, data.BlinkDuration / (2 * data.BlinkCount - 1));
        // The first phase starts from the alpha the overlay has, not from 1. Select is lazy, so
        // that alpha is read when the sequence is built, after the old updaters have been removed.
        var phases = Enumerable.Range(0, 2 * data.BlinkCount - 1).Select(i => (Core.Action)CallFuncFloat.Create(
            LerpFloatController.Create(i == 0 ? view.Tint.A : i % 2 == 0 ? 1 : 0, i % 2 == 0 ? 0 : 1, time), view.SetAlpha));
        // An updater still at work here could set the alpha against the new sequence. ToList fixes
        // the set before the removing starts.
        overlay.All<UpdateBehaviour>().ToList().ForEach(static updater => updater.RemoveNow());
        overlay.PlayAction(Sequence.Create([.. phases]), UpdateType.LateUpdate, TimeType.UnscaledIfGreaterThanZero);
    }
}

/// <summary>A whirlwind under him that becomes two. They sweep to both sides of the picture and throw up whom they meet.</summary>
public sealed class FlexSkillController : BaseSkillController
{
    private const float BulletWidth = 0.45f, TornadoEndAlpha = 0.1f;

    private readonly Player _player;
    private readonly FlexSkillData _data;
    private readonly List<Enemy> _damagedEnemies = [];
    private readonly Whirl _left;
    private readonly Callback<Enemy> _hit;
    /// <summary>
    /// Null while the single whirl grows; OnUpdate tells the two stages apart by it.
    /// </summary>
    private Whirl? _right;
    private Core.Action _action;

    public FlexSkillController(Player player, FlexSkillData data)
    {
        (_player, _data, _hit) = (player, data, Hit);
        // Whirl reads _data and _player from its owner, so both must be set before this.
        _left = new(this, -1, player.Node.Position.X);
        _action = CallFuncFloat.Create(LerpFloatController.Create(data.TornadoStartScale, data.TornadoEndScale, data.TornadoZoomDuration), _left.SetScale);
        _action.Play();
    }

    protected override void OnUpdate()
    {
        var delta = Helper.UnscaledStep();
        if (_right == null)
        {
            // The frame that ends the growth only splits; running and checking begin with the next
            // one.
            if (_action.Update(delta)) Split();
            return;
        }
        var finished = _action.Update(delta);
        _left.Check();
        _right.Check();
        if (finished) OnFinished();
    }

    protected override void Destroyed()
    {
        _left.Node.Destroy();
        _right?.Node.Destroy();
    }

    private void Split()
    {
        var (x, half) = (_left.Node.Position.X, _data.TornadoWidth / 2);
        // One sweep over the full width, 4.5 to each side by default, catches those already
        // inside. Afterwards only the thin strips at the outer edges do damage.
        SweepColumn(x - half, x + half);
        _right = new(this, 1, x);
        _right.SetScale(_data.TornadoEndScale);
        _action = Core.Parallel.Create(_left.Run(), _right.Run());
        _action.Play();
    }

    private void SweepColumn(float x1, float x2) => Sweep(new(x1, CameraManager.CameraBottom, x2, CameraManager.CameraTop), static _ => true, _hit);

    private void Hit(Enemy enemy)
    {
        if (_damagedEnemies.Contains(enemy)) return;
        var data = _player.MakeSkillDamage(_data, enemy, _data.DamageEffect);
        data.SetThrowUp(true);
        if (enemy.OnDamaged2(data)) _damagedEnemies.Add(enemy);
    }

    // One of the two; side is -1 for the left one.
    private sealed class Whirl
    {
        private readonly FlexSkillController _owner;
        private readonly int _side;
        private bool _hits = true, _isSeen = true;

        public Whirl(FlexSkillController owner, int side, float x)
        {
            (_owner, _side) = (owner, side);
            Node = owner._data.Tornado.Copy(EffectManager.ParentTransform);
            Node.Position = new(x, CameraManager.CameraBottom, owner._player.Node.Position.Z);
        }

        public Node Node { get; }

        private float CameraEdge => _side < 0 ? CameraManager.CameraLeft : CameraManager.CameraRight;

        public void SetScale(float scale) => Node.Scale = new(scale);

        /// <summary>To its side of the picture and beyond, faster and faster.</summary>
        public Core.Action Run()
        {
            var data = _owner._data;
            // With the defaults the node goes 9 - 4.5 = 4.5 past the edge of the picture, which
            // brings the inner side of the 9 wide whirl just to that edge.
            var end = CameraEdge + _side * (data.TornadoEndOffset - data.TornadoWidth / 2);
            return CallFuncFloat.Create(SpeedAdapterFloatController.Create(Node.Position.X, data.TornadoSpeed, data.TornadoAcc, data.TornadoMaxSpeed,
                end, true), Node.SetPositionX);
        }

        public void Check()
        {
            var edge = Node.Position.X + _side * _owner._data.TornadoWidth / 2;
            if (_hits)
            {
                // The factor side lets one test serve both directions: below zero, the leading
                // edge is still in the picture. With the picture ending at 8, a right whirl at x =
                // 2 leads at 6.5 and hits from 6.05 to 6.5. At x = 4 it leads at 8.5, so it hits a
                // last time from 7.55 to 8 and then no more.
                _hits = _side * (edge - CameraEdge) < 0;
                var outer = _hits ? edge : CameraEdge;
                _owner.SweepColumn(Math.Min(outer, outer - _side * BulletWidth), Math.Max(outer, outer - _side * BulletWidth));
            }
            // The fade starts once, when the leading edge has passed the edge of the picture, or,
            // with a fade distance of 2, when it is less than 2 units short of it.
            if (!_isSeen || _side * (edge - CameraEdge) <= -_owner._data.TornadoFadeDistance) return;
            _isSeen = false;
            foreach (var view in Node.AllBelow<View>().ToArray())
                view.Node.PlayAction(CallFuncFloat.Create(LerpFloatController.Create(1, TornadoEndAlpha, _owner._data.TornadoFadeDuration),
                    ColorAdapter.Get(view.Node).SetAlphaFactor),
                    UpdateType.LateUpdate, TimeType.UnscaledIfGreaterThanZero);
        }
    }
}
