namespace WildFive;

/// <summary>Shows and hides who made the game.</summary>
public sealed class ButtonInfo(Label txtCredit) : Component
{
    protected override void Created() => Node.Get<Button>()!.Clicked += OnClick;

    private void OnClick() => txtCredit.Node.Active = !txtCredit.Node.ActiveInTree;
}
