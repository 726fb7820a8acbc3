/*
 * Keeps the edges of the camera's view for others to test against, and tells listeners when it has
 * moved. Step calls UpdateView after following, zooming and shaking, then TellView, which relies
 * on the fresh edges. The edges are static and keep their last values while the camera is locked.
 */
namespace WildFive;

// What is in view, as of the camera's last step.
public sealed partial class CameraManager
{
    private const float ViewHorizontalPadding = 2.7f, ViewVerticalPadding = 2.7f; // things switch on before they are seen
    /// <summary>
    /// Smaller shifts go unreported. At an unchanged zoom the window last told still reaches more
    /// than 2.7 - 0.9 = 1.8 beyond the real edge.
    /// </summary>
    private const float ViewMinDeltaX = 0.9f, ViewMinDeltaY = 0.9f;

    private readonly List<ICameraViewListener> _viewListeners = [];
    /// <summary>
    /// The position last told, not that of the previous step, so a slow drift adds up until it is
    /// reported.
    /// </summary>
    private float _viewLastX, _viewLastY;
    private bool _isDirtyView;

    public static float CameraLeft { get; private set; }
    public static float CameraTop { get; private set; }
    public static float CameraRight { get; private set; }
    public static float CameraBottom { get; private set; }

    public static bool IsInCamera(ContactBox collider) => IsInCamera(collider, 0, 0);
    public static bool IsOutOfCamera(ContactBox collider) => !IsInCamera(collider);

    /// <summary>In a window made smaller on all sides; negative paddings widen it.</summary>
    public static bool IsInCamera(ContactBox collider, float hPadding, float vPadding) =>
        collider.IsOverlap(CameraLeft, CameraBottom, CameraRight, CameraTop, hPadding, vPadding);

    /// <summary>
    /// Tests the node's position alone, edges included, not its size. Positive extras widen the
    /// window here, the opposite of the paddings for a box.
    /// </summary>
    public static bool IsInCamera(Node node, float cameraHorExtra, float cameraVerExtra)
    {
        var (x, y) = (node.Position.X, node.Position.Y);
        return x >= CameraLeft - cameraHorExtra && x <= CameraRight + cameraHorExtra && y >= CameraBottom - cameraVerExtra && y <= CameraTop + cameraVerExtra;
    }

    /// <summary>Is told the view with the next step, and then whenever it has moved.</summary>
    public void AddViewListener(ICameraViewListener listener)
    {
        // The flag is shared, so the listeners already present are told again as well.
        _viewListeners.Add(listener);
        _isDirtyView = true;
    }

    public void RemoveViewListener(ICameraViewListener listener) => _viewListeners.Remove(listener);

    /// <summary>
    /// The sizes are halves: with the usual 9.6 and the camera at x = 20, the view runs from 10.4
    /// to 29.6.
    /// </summary>
    private void UpdateView()
    {
        var (x, y) = (Node.Position.X, Node.Position.Y);
        (CameraLeft, CameraRight, CameraBottom, CameraTop) = (x - _orthographicWidth, x + _orthographicWidth, y - _orthographicHeight, y + _orthographicHeight);
    }

    private void TellView()
    {
        var (x, y) = (Node.Position.X, Node.Position.Y);
        if (_viewListeners.Count == 0 || !(_isDirtyView || Math.Abs(x - _viewLastX) >= ViewMinDeltaX || Math.Abs(y - _viewLastY) >= ViewMinDeltaY)) return;
        (_viewLastX, _viewLastY, _isDirtyView) = (x, y, false);
        // Done before the calls, so that none goes to a listener that no longer exists.
        _viewListeners.RemoveAll(static listener => !listener.Exists());
        var (left, right) = (CameraLeft - ViewHorizontalPadding, CameraRight + ViewHorizontalPadding);
        // Y grows upwards, so the top is widened by adding and the bottom by subtracting.
        var (top, bottom) = (CameraTop + ViewVerticalPadding, CameraBottom - ViewVerticalPadding);
        // The count is read on each turn, so a callback may add a listener, where a foreach would
        // throw. The dirty flag was cleared beforehand, so such an addition also brings another
        // round with the next step.
        for (var i = 0; i < _viewListeners.Count; i++) _viewListeners[i].OnCameraViewChanged(left, top, right, bottom);
    }
}
