/*
 * Drops a stone that is used again and again: Fall wakes the node with a new sprite, angle, speed
 * and delay, Frame counts the delay down and then speeds the stone downwards, and FinishBullet
 * hides it and puts it back at its starting height. Touched decides which contacts finish a fall.
 */
namespace WildFive;

/// <summary>A kind of stone that falls on the hero's head.</summary>
public sealed record FallBulletConfig(params Sprite[] Sprites)
{
    public int Damage { get; init; } = 1;
    public int Force { get; init; } = 1;
    public float FallSpeed { get; init; } = 3;
    public float AccelerateSpeed { get; init; } = 1; // units per second²
    public Template? HitEffect { get; init; }

    /// <summary>Tells where the stone comes down.</summary>
    public Template? FallSignalEffect { get; init; }
    public SoundID HitSound { get; init; } = SoundID.None;

    public Sprite GetRandomSprite() => Sprites.GetRandom()!;
}

/// <summary>Waits out of sight over the arena, falls, and waits again.</summary>
public sealed class EnemyFallBullet(FallBulletConfig config, float delay = 0.1f) : BaseEnemyBullet
{
    private SpriteView? _spriteRenderer;
    private float _localStartY, _currentSpeedY, _delayCD;

    public void Fall()
    {
        Node.Active = true;
        _currentSpeedY = config.FallSpeed;
        _spriteRenderer ??= Node.Below<SpriteView>(inactive: true)!;
        _spriteRenderer.Sprite = config.GetRandomSprite();
        _spriteRenderer.Node.Angle = Chance.Between(0, 360);
        _delayCD = delay;
    }

    public void FinishBullet()
    {
        if (!Node.Active) return; // it waits already
        Node.Active = false;
        // Played before the height is reset, so that the effect shows where the stone struck.
        EffectManager.PlayEffect2(config.HitEffect, Node.Position);
        if (config.HitSound != SoundID.None) SoundManager.PlaySound(config.HitSound);
        Node.LocalPosition = Node.LocalPosition with { Y = _localStartY };
    }

    /// <summary>
    /// Replaces the base way through End, which would destroy the node and leave nothing to fall
    /// again.
    /// </summary>
    public override void Cancel() => FinishBullet();

    public bool OnDealDamage(Entity entity) =>
        entity.OnDamaged(null, config.Damage, config.Force, Node.Position.X > entity.Node.Position.X ? Direction.Left : Direction.Right);

    protected override void Created() => _localStartY = Node.LocalPosition.Y;

    protected override void Frame()
    {
        if (_delayCD > 0)
        {
            _delayCD -= Clock.Delta;
            if (_delayCD > 0) return;
            EffectManager.PlayEffect2(config.FallSignalEffect, Node.Position);
            // By now _delayCD is 0 or less, its size being the time overshot: -0.02 s at a
            // FallSpeed of 3 makes the first term -0.06, downwards.
            Node.TranslateY(_delayCD * config.FallSpeed + config.AccelerateSpeed * _delayCD * _delayCD / 2);
            return;
        }
        // Speed grows before the move: from 3, with an acceleration of 1 and a frame of 0.1 s, it
        // becomes 3.1 and the stone drops 0.31.
        _currentSpeedY += config.AccelerateSpeed * Clock.Delta;
        Node.TranslateY(-_currentSpeedY * Clock.Delta);
    }

    protected override void Touched(ContactBox other)
    {
        // If the hero doesn't take the hit, OnDealDamage gives false and the stone falls on.
        if (other.IsPlatform() || (other.IsPlayer() && other.Node.Get<Entity>() is { } player && OnDealDamage(player))) FinishBullet();
    }
}
