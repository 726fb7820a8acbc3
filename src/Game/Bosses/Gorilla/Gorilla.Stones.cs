/*
 * Lets the boss call down the arena's stones and then be stunned by one himself. The calling state
 * starts them through BossStone after a delay and shoves at intervals, then leads to the stoned
 * state, where a tween drops _stone on him. InitStoned must run before either, as it makes the
 * nodes and the fall time.
 */
using System.Numerics;

namespace WildFive;

// He drums on the ground until stones fall. The last one is his own.
public sealed partial class Gorilla
{
    private const float StoneHeight = 10, HitLead = 0.2f; // units over his head; s that the clip needs before the blow

    private static readonly Vector3 StunPlace = new(0.8f, 3, 0);
    private static readonly int _hitTrigger = Names.Hash("Hit");

    private Node _stone = null!, _stunEffect = null!; // set when he starts
    private float _stoneFallDuration, _pushOutRate;   // s
    private bool _calledStone, _hitStone;

    private void InitStoned()
    {
        // 10 units at 12 a second take about 0.83 s.
        _stoneFallDuration = StoneHeight / config.StoneFallSpeed;
        _stone = config.StoneTemplate.Copy(Node);
        _stunEffect = EffectFactory.EnemyStun.Copy(Node);
        _stunEffect.LocalPosition = StunPlace with { X = StunPlace.X * Direction.Sign() };
        _stone.Active = _stunEffect.Active = false;
    }

    private void OnEnterCallStone()
    {
        SetAnimationTrigger(_stand2Trigger);
        (_calledStone, _pushOutRate) = (false, config.PushOutRate);
    }

    private void OnUpdateCallStone()
    {
        if (!_calledStone && _stateTime > config.CallStoneDelay)
        {
            (_stateTime, _calledStone) = (0, true);
            BossStone.Instance?.MakeItRain(flip: _leftSide);
        }
        if (_calledStone) ChangeAfter(config.CallStoneDuration, _stonedState);
        // Runs from the first update: at 0.7 s the first shove comes before the stones, which wait
        // 1 s.
        _pushOutRate -= Clock.Delta;
        if (_pushOutRate >= 0) return;
        _pushOutRate = config.PushOutRate;
        PushOut(reverse: false);
        PlayEffect(EffectFactory.CallStone, Node.Position, Direction);
    }

    private void OnEnterStoned()
    {
        _hitStone = false;
        SetAnimationTrigger(_standTrigger);
        _stone.Active = true;
        _stone.LocalPosition = config.StoneHitPos + new Vector3(0, StoneHeight, 0);
        _stone.MoveLocalTo(config.StoneHitPos, _stoneFallDuration).Eased(Eases.Linear).OnDone(() =>
        {
            _stone.Active = false;
            // The tween may end after he has died, so the effect shows only if he is still in this
            // state, whose exit hides it.
            _stunEffect.Active = _currentState == _stonedState;
            EffectManager.PlayEffect2(EffectFactory.StoneHitEffect, _stone.Position);
        });
    }

    private void OnUpdateStoned()
    {
        // Starts the clip at about 0.63 s, before the stone lands. StunTime counts from here.
        if (!_hitStone && _stateTime > _stoneFallDuration - HitLead)
        {
            (_stateTime, _hitStone) = (0, true);
            SetAnimationTrigger(_hitTrigger);
        }
        if (_hitStone) ChangeAfter(config.StunTime, _standState);
    }
}
