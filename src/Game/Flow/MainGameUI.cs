namespace WildFive;

/// <summary>What lies over a running stage.</summary>
public static partial class MainGameUI
{
    /// <summary>Hidden, they take the keys away as well.</summary>
    public static bool ShowingControlButtons { get; private set; } = true;

    public static void SetShowControlButtons(bool show) => ShowingControlButtons = show;
}
