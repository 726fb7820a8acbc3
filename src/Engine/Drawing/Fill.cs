namespace WildFive.Engine;

/// <summary>How a picture fills a rectangle.</summary>
public enum Fill
{
    Stretched,

    /// <summary>Corners keep their size, edges and middle stretch.</summary>
    Sliced,

    /// <summary>Repeated at its own size from the upper left, cut off at the far edges.</summary>
    Tiled,

    /// <summary>Only a share of it, from the left: a bar.</summary>
    Horizontal,
}
