namespace WildFive;

/// <summary>What lies over a running stage: the buttons that steer the hero, and all that the player wants to know at a glance.</summary>
public sealed partial class MainGameUI : SimpleSingleton<MainGameUI>
{
    private PlayerController _playerController = null!; // set when created

    /// <summary>Hidden, the control buttons take the keys away as well.</summary>
    public bool ShowingControlButtons => _playerController.Showing;

    public void SetShowControlButtons(bool show) => _playerController.SetShow(show);

    protected override void Created()
    {
        base.Created();
        BuildControls();
    }

    protected override void Frame() => _playerController.OnUpdate();
}
