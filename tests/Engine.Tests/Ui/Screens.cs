/*
 * Builds the scene that the Ui tests share. Canvas attaches a camera and its widgets as a root, so
 * tests make their World before they call it. Pixel turns Y over, as pixels count downward: 0,
 * -100 becomes 960, 640. The hearers write to a list the test owns, so one list can show the order
 * of events across widgets.
 */
using System.Numerics;

namespace WildFive.Engine.Tests;

/// <summary>A camera with a canvas, and widgets that write down what pointers do to them.</summary>
internal static class Screens
{
    /// <summary>
    /// Widgets are added before the camera node is attached, so the whole tree enters the scene at
    /// once.
    /// </summary>
    public static Widget Canvas(params Widget[] widgets)
    {
        var canvas = new Widget("Canvas") { new Canvas() };
        foreach (var widget in widgets) canvas.Add(widget);
        new Node("Camera") { new Camera(), canvas }.Attach(null);
        return canvas;
    }

    /// <summary>
    /// The name is what World.Tap finds it by and what the hearers sign their entries with.
    /// </summary>
    public static Widget Box(string name, float x = 0, float y = 0, float width = 100, float height = 100) =>
        new(name, at: new(x, y), size: new(width, height)) { new Image() };

    /// <summary>Screen pixels are canvas units in tests, counted from the middle.</summary>
    public static Vector2 Pixel(float x, float y) => new(960 + x, 540 - y);

    public sealed class ClickHearer(List<string> log) : Component, IClick
    {
        public void Clicked(Pointer pointer) => log.Add($"{Node.Name} clicked");
    }

    /// <summary>
    /// Release and cancel are logged apart, so a test can tell how a press ended.
    /// </summary>
    public sealed class PressHearer(List<string> log) : Component, IEnter, IPress, ICancel
    {
        public void Entered(Pointer pointer) => log.Add($"{Node.Name} entered");
        public void Exited(Pointer pointer) => log.Add($"{Node.Name} exited");
        public void Pressed(Pointer pointer) => log.Add($"{Node.Name} pressed");
        public void Released(Pointer pointer) => log.Add($"{Node.Name} released");
        public void Canceled(Pointer pointer) => log.Add($"{Node.Name} canceled");
    }

    public sealed class DragHearer(List<string> log) : Component, IDrag
    {
        public void DragBegun(Pointer pointer) => log.Add($"{Node.Name} drag begun");
        public void Dragged(Pointer pointer) => log.Add($"{Node.Name} dragged");
        public void DragEnded(Pointer pointer) => log.Add($"{Node.Name} drag ended");
    }
}
