namespace WildFive;

/// <summary>On a finer screen a finger trembles over more pixels. Sets that once and leaves.</summary>
public sealed class DragThresholdDpi : Component
{
    private const float _base = 160; // dots per inch

    protected override void Started()
    {
        Pointer.DragThreshold = Math.Max(Pointer.DragThreshold, (int)(Screen.DotsPerInch * Pointer.DragThreshold / _base));
        Remove();
    }
}
