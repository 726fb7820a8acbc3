/*
 * Reads and writes the colour, texture and size of views without state of its own; SetRGB and
 * SetAlpha read the present colour, replace their channels and leave it to SetColor to choose
 * between material and tint.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Colour of a view: a mesh has it in its material, everything else is tinted.</summary>
public static class RendererHelper
{
    public static Material? Material(View renderer) => renderer.Material;

    /// <summary>
    /// A mesh without a material reads as white, so callers get a colour even where SetColor has
    /// nothing to write to.
    /// </summary>
    public static Colour GetColor(View renderer) => renderer is not MeshView ? renderer.Tint : renderer.Material?.Colour ?? Colour.White;

    /// <summary>Nothing happens to a mesh without a material.</summary>
    public static void SetColor(View renderer, Colour colour)
    {
        if (renderer is not MeshView) renderer.Tint = colour;
        else if (renderer.Material != null) renderer.Material.Colour = colour;
    }

    public static void SetRGB(View renderer, Vector3 rgb) => SetColor(renderer, new(rgb.X, rgb.Y, rgb.Z, GetColor(renderer).A));
    public static void SetAlpha(View renderer, float a) => SetColor(renderer, GetColor(renderer) with { A = a });

    public static void SetTexture(View renderer, Sprite? sprite)
    {
        // The kind of view doesn't matter here, only its material; a null sprite clears the
        // texture.
        if (renderer.Material != null) renderer.Material.Texture = sprite?.Texture;
    }

    public static void SetWidth(SpriteView sprite, float width) => sprite.Size = sprite.Size with { X = width };
    public static void SetHeight(SpriteView sprite, float height) => sprite.Size = sprite.Size with { Y = height };
}
