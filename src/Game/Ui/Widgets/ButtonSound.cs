namespace WildFive;

/// <summary>The click of a button that keeps its size, when it acts.</summary>
public sealed class ButtonSound : Component
{
    // After all others: a demonstration that they end takes every sound along.
    protected override void Created() => Node.Get<Button>()!.Clicked += static () => SoundManager.PlaySound(SoundID.ButtonClick);
}
