using System.Numerics;

namespace WildFive;

/// <summary>
/// The wizard's hall. Its node lies in the middle of the floor and has the box that begins the fight. The hall is flooded until he has come out
/// of the water; later his spell floods it again: that breaks the platforms it reaches and carries the rafts.
/// </summary>
/// <param name="breakPlatformRoot">Holds the platforms that crumble.</param>
/// <param name="woodenPlatformRoot">Holds the rafts and floats with them.</param>
/// <param name="water">Its only child is what is seen of it, and hurts.</param>
public sealed partial class IceWizardManager(IceWizardConfig config, Node breakPlatformRoot, Node woodenPlatformRoot, Node water) : Component
{
    private const float ZoomRate = 5;

    private State _currentState;
    private IceWizard? _iceWizard;
    private Player _player = null!; // set when started

    public enum State { Wait, Appear, Battling, Defeated }

    // Seen from the node
    public required Vector3 PlayerStandPos { get; init; }
    public required Vector3 FocusCameraPos { get; init; }

    /// <summary>Width of the stretch in which pillars may stand.</summary>
    public required float PillarRange { get; init; }
    public required Vector2 WaterSize { get; init; }

    public string GetWaterSortingLayer() => water.Below<SpriteView>(inactive: true)?.SortLayer ?? SortLayers.Default;

    public Vector3 GetPosition(IceWizardConfig.Position position) => Node.Position + config.GetPosition(position);

    /// <summary>The middle of a row that is so wide, as near as it can be.</summary>
    public float ClampPillarPosX(float x, float size)
    {
        var room = Math.Max(PillarRange - size, 0) / 2;
        return Math.Clamp(x, Node.Position.X - room, Node.Position.X + room);
    }

    /// <summary>The fight begins.</summary>
    public void FinishAppear()
    {
        _player.Resume();
        woodenPlatformRoot.Active = true;
    }

    protected override void Started()
    {
        _player = MainGame.MainPlayer!;
        Run(FindBoss());
        Flood();
    }

    protected override void Touched(ContactBox other)
    {
        if (_currentState != State.Wait || !other.IsPlayer()) return;
        _currentState = State.Appear;
        _player.ForceStand();
        Node.DelayCall(config.CameraZoomDelay, () => CameraManager.Instance?.ZoomTo(config.CameraWidth, ZoomRate));
        Node.DelayCall(config.CameraBeforeFocusDuration, () =>
        {
            LookAtHall();
            _player.JumpTo(Node.Position + PlayerStandPos, null);
        });
    }

    protected override void Destroyed()
    {
        _waterTween.SafeKill();
        _woodenPlatformTween.SafeKill();
    }

    private IEnumerable<Wait> FindBoss()
    {
        while ((_iceWizard = MainGame.Boss.OrNone() as IceWizard) == null) yield return Wait.FrameEnd;
        _iceWizard.InitManager(this);
    }

    // From now on the picture stays.
    private void LookAtHall()
    {
        if (CameraManager.Instance is not { } camera) return;
        var focus = Node.Position + FocusCameraPos;
        camera.Paused = true;
        camera.ManualMove(new Vector2(focus.X, focus.Y), config.CameraFocusDuration, config.CameraFocusDelay, () => _iceWizard?.StartFight());
    }
}
