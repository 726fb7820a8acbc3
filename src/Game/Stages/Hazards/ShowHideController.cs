/*
 * Keeps an object active only while its box touches the camera's view, tested at each call of
 * OnCameraViewChanged.
 */
namespace WildFive;

/// <summary>Switches something off while it is far from the picture.</summary>
public sealed class ShowHideController : ICameraViewListener
{
    private readonly Node _sceneObject;
    /// <summary>
    /// Measured once, so it suits only what stays in place.
    /// </summary>
    private readonly Bounds _box;

    public ShowHideController(Node sceneObject, float left, float top, float right, float bottom)
    {
        (_sceneObject, _box) = (sceneObject, new(left, bottom, right, top));
        // Stays registered until Remove is called.
        CameraManager.Instance?.AddViewListener(this);
    }

    public ShowHideController(Node sceneObject, ContactBox collider) : this(sceneObject, collider.GetAABB()) { }

    private ShowHideController(Node sceneObject, Bounds box) : this(sceneObject, box.Left, box.Top, box.Right, box.Bottom) { }

    /// <summary>When its object goes.</summary>
    public void Remove() => CameraManager.Instance?.RemoveViewListener(this);

    public void OnCameraViewChanged(float left, float top, float right, float bottom)
    {
        // The object may be gone while the listener is still registered.
        if (_sceneObject.Exists()) _sceneObject.Active = _box.Touches(new(left, bottom, right, top));
    }
}
