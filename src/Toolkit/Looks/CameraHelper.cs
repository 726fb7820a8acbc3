/*
 * Forwards the edges and sizes of a camera's picture from its Sight. Only GetOrthographicWidth
 * calculates, from the camera's half height and the aspect ratio that all cameras share: 5 and 1.6
 * give 8.
 */
namespace WildFive;

/// <summary>Edges and sizes of what a camera shows.</summary>
public static class CameraHelper
{
    /// <summary>Half of the width.</summary>
    public static float GetOrthographicWidth(this Camera camera) => camera.HalfHeight * Camera.Aspect;
    public static float GetWidth(this Camera camera) => camera.Sight.Width;
    public static float GetHeight(this Camera camera) => camera.Sight.Height;
    public static float GetLeft(this Camera camera) => camera.Sight.Left;
    public static float GetRight(this Camera camera) => camera.Sight.Right;
    public static float GetTop(this Camera camera) => camera.Sight.Top;
    public static float GetBottom(this Camera camera) => camera.Sight.Bottom;
    /// <summary>
    /// The order of the four results is the order in which Sight deconstructs.
    /// </summary>
    public static void GetAABB(this Camera camera, out float x1, out float y1, out float x2, out float y2) => (x1, y1, x2, y2) = camera.Sight;
}
