/*
 * Bounces the hero off a platform, with a height that depends on when he presses jump.
 * ElasticPlatform hangs a JumpBlocker zone above itself; entering the zone starts listening for
 * buttons, and leaving it stops that. A press on the way down is remembered and judged on landing,
 * while a press after landing can still raise the bounce in progress. Meanwhile JumpBlocker
 * rewrites the hero's JumpEnabled at each step, so that a press in the zone does not become a jump
 * of his own.
 */
namespace WildFive;

/// <summary>A trampoline: throws the hero up whenever he lands on it, higher when he presses the jump button in time.</summary>
public sealed class ElasticPlatform(RigView? picture = null) : Platform
{
    private const float MinJumpHeight = 2.7f, MinJumpSpeed = 3.6f, MaxJumpHeight = 5, MaxJumpSpeed = 5;
    private const float EnterMaxHeight = 1.8f, ExitMaxHeightPercentage = 50; // the zone over it, and its lower part, in which a press is perfect
    /// <summary>
    /// So large that the height test on landing fails by itself when no press was recorded.
    /// </summary>
    private const float None = float.MaxValue;
    private const int MaxColumn = 3;

    /// <summary>
    /// 1.8 * 50 * 0.01 = 0.9, the lower half of the zone.
    /// </summary>
    private readonly float _exitMaxHeight = EnterMaxHeight * ExitMaxHeightPercentage * 0.01f;
    private MessengerListener? _onLanding, _onForward, _onStandUp, _onButton;
    private float _enterPosY = None; // where he pressed the button on his way down
    private bool _isPlayerLanded;

    public override bool IsOneway => true;

    public override void OnSync()
    {
        Column = Math.Clamp(Column, 1, MaxColumn);
        if (picture != null) (picture.Drawing, picture.Order) = (SpriteFactory.GetElasticPlatform(Column), OrderOf(SortingOrders.Platform));
        base.OnSync();
    }

    protected override void UpdateCollider() => SetCollider(Configs.TileWidth * Column, Configs.TileHeight * Row / 4);

    protected override void Created()
    {
        base.Created();
        var blocker = new JumpBlocker { OnPlayerEnter = OnPlayerEnter, OnPlayerExit = _ => MessengerListener.Remove(ref _onButton) };
        var width = Collider.Size.X;
        // The zone is as high as the band that the timing tests accept, so button presses are
        // heard just where they can count.
        Node.Add(new Node("JumpBlocker") { new ContactBox(width, EnterMaxHeight, width / 2, EnterMaxHeight / 2), blocker });
    }

    protected override void Started()
    {
        MessengerListener.Add<Player>(ref _onLanding, EventID.PlayerLanding, OnPlayerLanding);
        MessengerListener.Add<Player>(ref _onForward, EventID.PlayerForwardPlatform, OnPlayerLanding);
        MessengerListener.Add<Player>(ref _onStandUp, EventID.PlayerStandUp, OnPlayerStandUp);
    }

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onLanding);
        MessengerListener.Remove(ref _onForward);
        MessengerListener.Remove(ref _onStandUp);
        MessengerListener.Remove(ref _onButton);
    }

    private void OnPlayerEnter(Player player)
    {
        (_isPlayerLanded, _enterPosY) = (false, None);
        MessengerListener.Remove(ref _onButton);
        MessengerListener.Add<ControlButtonType>(ref _onButton, EventID.ControlButtonPressed, OnButtonPressed);
    }

    private void OnPlayerLanding(Player player)
    {
        // The message tells of landings on other ground too.
        if (player.Platform != Collider) return;
        _isPlayerLanded = true;
        Node.Below<ClipPlayer>()?.Fire(Column switch { 1 => TriggerHelper.Jump1, 2 => TriggerHelper.Jump2, _ => TriggerHelper.Jump3 });
        var isTimed = false;
        if (player.ActionButtonType.IsJump())
        {
            // The press counts if it came 0 to 1.8 above the surface. It is judged by where the
            // hero was then, not by how long ago it was.
            isTimed = _enterPosY - Collider.Top() is >= 0 and <= EnterMaxHeight;
            // Spent whether it was well timed or not, so that it can't act again after the bounce.
            player.ClearActionButton();
        }
        if (isTimed) player.OnJumpUp(MaxJumpHeight, MaxJumpSpeed);
        else player.OnJumpUp(MinJumpHeight, MinJumpSpeed);
    }

    /// <summary>
    /// Getting up on it gives the lowest bounce, with no look at timing.
    /// </summary>
    private void OnPlayerStandUp(Player player)
    {
        if (player.Platform != Collider) return;
        _isPlayerLanded = true;
        player.ClearActionButton();
        player.OnJumpUp(MinJumpHeight, MinJumpSpeed);
    }

    private void OnButtonPressed(ControlButtonType type)
    {
        if (type is ControlButtonType.Left or ControlButtonType.Right || MainGame.MainPlayer is not { } player) return;
        if (!_isPlayerLanded)
        {
            // A later press on the way down replaces an earlier one. The kind of button is not
            // checked here; the landing asks for a jump.
            if (player.MovingDown) _enterPosY = player.Node.Position.Y;
            return;
        }
        // After landing there is one try: the first press other than left or right ends the
        // listening, even if it fails the test below.
        MessengerListener.Remove(ref _onButton);
        var height = player.Node.Position.Y - Collider.Top();
        if (type != ControlButtonType.Jump || !IsBouncing(player) || height is < 0 or > EnterMaxHeight) return;

        // A late press still helps the bounce under way, the less the higher he is.
        var share = height <= _exitMaxHeight ? 1 : 1 - (height - _exitMaxHeight) / (EnterMaxHeight - _exitMaxHeight);
        // At 1.35 above the surface the share is 1 - 0.45 / 0.9 = 0.5, which gives height 3.85 and
        // speed 4.3. Up to 0.9 the share is 1, and at 1.8 it is 0.
        player.JumpHeight = float.Lerp(MinJumpHeight, MaxJumpHeight, share);
        player.JumpSpeed = float.Lerp(MinJumpSpeed, MaxJumpSpeed, share);
        player.ClearActionButton();
    }

    // Until a blow or a ceiling ends it: a flight that goes down would begin anew higher up.
    private bool IsBouncing(Player player) => player.CurrentState == HeroStates.PlayerState.JumpUp && (player.DeltaY > 0 || player.Platform == Collider);
}

/// <summary>A zone in which the hero can't jump by himself, unless he came into it from below.</summary>
public sealed class JumpBlocker : Component
{
    private MessengerListener? _onJump;
    private Routine? _watch;
    private Player? _player;

    public Callback<Player>? OnPlayerEnter { private get; init; }
    public Callback<Player>? OnPlayerExit { private get; init; }

    protected override void Touched(ContactBox other)
    {
        if (other.Node.Get<Player>() is not { } player) return;
        _player = player;
        // From the ground he may still jump, so the watch and the enter callback wait until he
        // does.
        if (player.IsGround)
        {
            MessengerListener.Add<Player>(ref _onJump, EventID.PlayerJump, OnPlayerJump);
            return;
        }
        _watch = Run(Watch(player, mayComeFromBelow: true));
        OnPlayerEnter?.Invoke(player);
    }

    protected override void Parted(ContactBox other)
    {
        if (other.Node.Get<Player>() is { } player) Release(player);
    }

    // The zone can go while he is in it.
    protected override void SwitchedOff()
    {
        if (_player.Exists()) Release(_player);
    }

    protected override void ShowShapes() => GizmosHelper.DrawCollider(Node.Get<ContactBox>(), MyColor.Boundary);

    private void OnPlayerJump(Player player)
    {
        MessengerListener.Remove(ref _onJump);
        _watch = Run(Watch(player, mayComeFromBelow: false));
        OnPlayerEnter?.Invoke(player);
    }

    // On the ground he can always jump.
    private IEnumerable<Wait> Watch(Player player, bool mayComeFromBelow)
    {
        // Has no end of its own; Release stops it.
        while (true)
        {
            // Worked out anew at each step, since he may land, or rise past the lower edge of the
            // zone, while inside.
            player.JumpEnabled = player.IsGround || (mayComeFromBelow && player.Collider.Bottom() <= Node.Get<ContactBox>()!.Bottom());
            yield return Wait.Step;
        }
    }

    private void Release(Player player)
    {
        MessengerListener.Remove(ref _onJump);
        _watch?.Stop();
        (_watch, _player) = (null, null);
        // Comes after the watch is stopped, which would otherwise overwrite it.
        player.JumpEnabled = true;
        // Also called for a hero who walked through without jumping, so an exit can come without
        // an enter before it.
        OnPlayerExit?.Invoke(player);
    }
}
