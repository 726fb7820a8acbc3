/*
 * Runs one pillar of ice from warning to removal. Construct has to follow creation: it hooks up
 * the touch handler and starts a timeline, and from then on that timeline and the hero's touch
 * drive the object. The collider is switched off by the first hit, or at the latest when it has
 * risen.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Bursts out of the floor and throws the hero up. The ground trembles before it comes; once it stands it hurts nobody.</summary>
/// <param name="hitCollider">What hurts: it waits under the floor and rises with the ice.</param>
public sealed class IceWizardPillar(Node hitCollider, Template beginEffect, Template appearEffect) : ObjectBehaviour
{
    public const float UpDuration = 0.3f, DisappearDuration = 0.7f; // s

    private IceWizardActionPillarAttack.IceWizardPillarConfig _config = null!; // set by Construct
    private ClipPlayer? _animator;
    private Node? _cacheBeginEffect;
    private Tween? _sequence;

    public override ObjectType Type => ObjectType.Obstacle;
    public override Vector3 LastPosition => hitCollider.Position;

    public void Construct(Vector3 startPos, IceWizardActionPillarAttack.IceWizardPillarConfig config)
    {
        Node.Position = startPos;
        _config = config;
        (_animator, Collider) = (Node.Below<ClipPlayer>(), hitCollider.Get<ContactBox>()!);
        hitCollider.Get<TriggerHandler>()!.OnEnter = OnTouched;
        _cacheBeginEffect = beginEffect.CreateWithLocal(Node.Position, HDirection.Right);
        // With Delay 1 and HoldDuration 0.7 the ice breaks out at 1 s, is up at 1.3, sinks from 2
        // and is removed at 2.7.
        _sequence = new Timeline().Rest(config.Delay).Call(Appear)
            .Then(hitCollider.MoveLocalYTo(config.Height, UpDuration).Eased(Eases.Linear)).Call(HideCollider)
            .Rest(config.HoldDuration).Call(Disappear).Rest(DisappearDuration).OnDone(Node.Destroy);
        SoundManager.PlaySound(config.Sound);
    }

    /// <summary>
    /// A pillar removed early must not have its timeline call into a node that is gone.
    /// </summary>
    protected override void Destroyed() => _sequence.SafeKill();

    private void Appear()
    {
        if (_cacheBeginEffect.Exists()) _cacheBeginEffect.Destroy();
        appearEffect.CreateWithLocal(Node.Position, HDirection.Right);
        _animator?.Play(HashDictionary.Appear);
    }

    private void Disappear()
    {
        _animator?.Play(HashDictionary.Disappear);
        HideCollider();
    }

    private void HideCollider() => hitCollider.Active = false;

    private void OnTouched(ContactBox other)
    {
        // A hero who cannot be hurt at the moment does not use up the pillar: the collider stays
        // on.
        if (!other.IsPlayer() || other.Node.Get<Player>() is not { Damageable: true } player) return;
        player.OnDamaged(this, _config.Damage, _config.Force, Direction.Up);
        HideCollider();
    }
}
