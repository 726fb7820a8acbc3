namespace WildFive.Engine;

/// <summary>Rows, columns and grids that were marked since the last frame.</summary>
internal static class Layouts
{
    public static void Settle() { }
}
