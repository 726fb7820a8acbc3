namespace WildFive;

public static class PopupHelper
{
    /// <summary>The topmost one that the scene's own camera sees.</summary>
    public static string SortingLayerID => SortLayers.UI;

    /// <summary>Under the main canvas, unless a parent is given.</summary>
    public static T? Open<T>(Template template, Node? parent = null) where T : Component => template.Copy(parent ?? GameManager.MainCanvas?.Node).Get<T>();

    public static void Open(Template template, Node parent) => template.Copy(parent);

    /// <summary>For what lies above the popups.</summary>
    public static int GetSortingOrder(int delta) => (GameManager.MainCanvas?.Order ?? 0) + delta;
}
