/*
 * Lays out pooled buttons and builds the timeline that presses them in step with the acting. The
 * three Construct methods all start with BeginButtons, which hides the former row and opens a new
 * _buttonSequence, and fill the row through AddButton. InitPreviewButtons must have made the pool
 * before that.
 */
namespace WildFive;

// The row of buttons above the stage.
public sealed partial class HeroSelectionPreviewSkill
{
    private void InitPreviewButtons() => _previewButtonPool = new(Templates.PreviewButton);
    private void OnDestroyPreviewButtons() => _buttonSequence.SafeKill();

    /// <summary>One after another, each so long after the one before.</summary>
    private Timeline ConstructPreviewButtons(ControlButtonType[] types, float[] delays)
    {
        BeginButtons();
        // AddButton runs now and only Play waits, so the whole row is visible from the start. The
        // delays must be at least as many as the types; surplus ones are ignored.
        for (var i = 0; i < types.Length; i++) _buttonSequence!.Rest(delays[i]).Call(AddButton(types[i], i).Play);
        return _buttonSequence!;
    }

    /// <summary>One that is pressed again and again.</summary>
    private Timeline ConstructPreviewButtonRepeat(ControlButtonType type, float[] delays)
    {
        BeginButtons();
        var button = AddButton(type, 0);
        foreach (var delay in delays) _buttonSequence!.Rest(delay).Call(button.Play);
        return _buttonSequence!;
    }

    private Timeline ConstructPreviewButtonHold(ControlButtonType type, float delay, float holdDuration)
    {
        BeginButtons();
        var button = AddButton(type, 0);
        return _buttonSequence!.Rest(delay).Call(button.Hold).Rest(holdDuration).Call(button.Release);
    }

    private void BeginButtons()
    {
        actionButtonRoot.SetActiveChildren(false);
        _buttonSequence = new();
    }

    private PreviewButton AddButton(ControlButtonType type, int index)
    {
        var node = _previewButtonPool.GetObject();
        node.Attach(actionButtonRoot, keepPlace: false);
        node.Index = index;
        var button = node.Get<PreviewButton>()!;
        // A pooled button may have been used before, so it is restarted before it shows its new
        // type.
        button.Restart();
        button.Show(type);
        return button;
    }
}
