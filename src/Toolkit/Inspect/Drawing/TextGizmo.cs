/*
 * Draws text letter by letter through Shapes.DrawLetter, after turning it to lower case. The other
 * overloads make a string first and end in the same loop.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Writes small letters of one width into the world, from <see cref="Component.ShowShapes"/>.</summary>
public static class TextGizmo
{
    private const float Width = 0.18f, Height = 0.26f; // of a character, in world units
    private const string Characters = @" !#%'()+,-.0123456789;=abcdefghijklmnopqrstuvwxyz_{}~\?"":/*";

    public static void DrawText(Vector3 position, string text)
    {
        var place = Vector2.Zero;
        foreach (var character in text.ToLowerInvariant())
            if (character == '\n') place = new(0, place.Y - Height);
            else if (Characters.Contains(character))
            {
                // Only a drawn character moves the place on, so an unknown one leaves no space. In
                // "ab\nc", b stands 0.18 to the right of a, and c 0.26 below a.
                Shapes.DrawLetter(character, new Vector2(position.X, position.Y) + place, Height);
                place.X += Width;
            }
    }

    public static void DrawText(Vector3 position, string format, params object?[] args) => DrawText(position, string.Format(format, args));

    public static void DrawText(Vector3 position, object? message) => DrawText(position, message?.ToString() ?? "(null)");
}
