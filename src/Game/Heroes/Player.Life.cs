/*
 * Takes the hero out of the player's hands and gives him back: at death and revival, at the end of
 * a game, and while the stage stands, runs or jumps him. InputEnabled and _isForceStand both feed
 * ControlEnabled, so either can shut the controls out. RunTo and JumpTo set a flag that OnStand
 * reads, hide the buttons and hand their state a closing step that undoes both. The flags, not the
 * states, decide whether he is still being moved.
 */
using System.Numerics;
using WildFive.HeroStates;

namespace WildFive;

// Dying and coming back, and what the stage makes him do.
public partial class Player
{
    private bool _isForceStand;

    public bool AutoMoving => _isAutoRun || _isAutoJump;

    public override void OnDie(HDirection direction)
    {
        // Dying twice would reset everything and broadcast the death again.
        if (_agent == _dieAgent) return;
        DamagedDirection = direction;
        SetImmortal(0);
        HPComponent.Count = 0;
        InputEnabled = false;
        ResetAirAttack();
        // The change of state also lets go of an enemy whom he holds.
        SetAgent(_dieAgent);
        Messenger.Broadcast(EventID.PlayerDied);
    }

    /// <summary>At the last place where he stood safely, with a blast around him.</summary>
    public void OnRevive(Callback? callback)
    {
        if (SortingLayerID != SortLayers.Character) SetSortingGroup(SortLayers.Character, SortingOrders.Player);
        SetShowShadow(true);
        (HPComponent.Count, ManaCmp.Count) = (TotalHp, TotalMana);
        // Forgets what was told last, so the next SetShootable is broadcast whatever its value.
        _shootable = null;
        // Comes before the effect, which is played at his position and so appears where he
        // returns.
        StandAt(_lastGroundPos, _collisionHelper);
        Direction = _lastGroundDirection;
        SetShow(false);
        PlayEffect(Config.ReviveEffectTemplate, Node.Position);
        SoundManager.PlaySound(SoundID.Revive);
        // Until the delay is over he is hidden and input stays off, as OnDie left it.
        Node.DelayCall(Configs.PlayerReviveDelayTime, () =>
        {
            SetShow(true);
            OnStand();
            InputEnabled = true;
            // Goes before the callback, so that a lasting immortality set there isn't overwritten
            // by this shorter one.
            SetImmortal(Config.ReviveImmortalTime);
            callback?.Invoke(); // it may tell him that the stage is won: then he stays immortal
            Blast();
        });
    }

    public override void OnGameFinished(bool win)
    {
        if (win) SetImmortal(-1);
    }

    /// <summary>Nobody steers him any more.</summary>
    public void OnGameEnded()
    {
        if (Died) return;
        InputEnabled = false;
        ClearControlButtons();
        // Only walking and running are cut short; an attack or a jump goes on to its own end.
        if (Walking || Running) SetAgent(_standAgent);
    }

    /// <summary>Holds still until <see cref="Resume"/>.</summary>
    public void ForceStand()
    {
        // Calls don't add up: after two of them one Resume is enough.
        if (_isForceStand) return;
        _isForceStand = true;
        MainGameUI.Instance?.SetShowControlButtons(false);
        if (Walking || Running) SetAgent(_standAgent);
    }

    public void Resume()
    {
        if (!_isForceStand) return;
        _isForceStand = false;
        if (!Died) MainGameUI.Instance?.SetShowControlButtons(true);
    }

    public void Play() => InputEnabled = true;

    /// <summary>By himself, without the player.</summary>
    public void RunTo(float endX, Callback? callback)
    {
        if (endX == Node.Position.X)
        {
            callback?.Invoke();
            return;
        }
        var giveBack = TakeControls();
        _isAutoRun = true;
        _autoRunAgent.Construct(endX, () =>
        {
            // Cleared before OnStand, which would otherwise send him running again.
            _isAutoRun = false;
            giveBack();
            OnStand();
            callback?.Invoke();
        });
        // If he is in the air or busy he doesn't set out now; the flag makes OnStand start the run
        // when he comes to rest. JumpTo waits in the same way.
        if (IsOnFeet) SetAgent(_autoRunAgent);
    }

    public void JumpTo(Vector3 endPos, Callback? callback)
    {
        var giveBack = TakeControls();
        _isAutoJump = true;
        _autoJumpAgent.Construct(endPos, () =>
        {
            _isAutoJump = false;
            giveBack();
            callback?.Invoke();
        });
        if (IsOnFeet) SetAgent(_autoJumpAgent);
    }

    private bool IsOnFeet => Standing || Walking || Running;

    // A held direction is let go with them, and stops him: only then may he set out.
    private static Callback TakeControls()
    {
        // Remembers whether the buttons were visible, so that a run begun while they are hidden
        // doesn't bring them up at its end.
        var shown = MainGameUI.Instance?.ShowingControlButtons == true;
        if (shown) MainGameUI.Instance?.SetShowControlButtons(false);
        return () =>
        {
            if (shown) MainGameUI.Instance?.SetShowControlButtons(true);
        };
    }

    private void Blast()
    {
        PlayerBulletConfig.Instance.GetReviveBullet(out var damage, out var force);
        PlayerStaticBullet.AreaDamage(this, Config.ReviveBulletTemplate, damage, force, Config.Effects.SpecialSkillDamage, isForceDamage: true,
            static box => box.Node.Get<Chest>() == null);
    }
}
