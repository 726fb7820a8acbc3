using System.Numerics;

namespace WildFive;

/// <summary>
/// The stage's camera: follows the hero with a look ahead, stays inside its bounds, keeps the height of the platform he stands on, zooms and shakes.
/// It must come first in its scene, for others ask it for the view while they are created.
/// </summary>
public sealed partial class CameraManager : Component
{
    /// <summary>Half of the usual view.</summary>
    public const float OrthographicWidth = 9.6f;

    public const float NoBound = float.MaxValue;

    private const float ElasticLengthFactor = 0.2f;
    private const float DownShakeAngle = 5; // degrees

    private static readonly Vector3
        DownShakeRight = VectorHelper.DegreeToVector3(DownShakeAngle - 90),
        DownShakeLeft = VectorHelper.DegreeToVector3(-90 - DownShakeAngle);

    private static CameraManager? _instance;

    private float _orthographicWidth = OrthographicWidth, _orthographicHeight = OrthographicWidth / Camera.Aspect;
    private float _targetOrthographicWidth, _zoomTimeFactor;
    private Parallax[] _parallaxes = [];
    private Tween? _tween;
    private bool _isStart, _isLock;

    /// <summary>The camera of the present scene.</summary>
    public static CameraManager? Instance => _instance.OrNone();

    /// <summary>Does not follow; everything else goes on.</summary>
    public bool Paused { get; set; }
    public Camera MainCamera { get; set; } = null!; // the one on the same node

    public bool IsShaking => !ShakeManager.IsFinished();

    /// <summary>Once the stage has set its first bounds.</summary>
    public void OnStart()
    {
        _isStart = true;
        SetMissingBounds();
        BuildSegments();
        _player = MainGame.MainPlayer;
        _target = _player?.Node;
        if (_target.Exists()) Destination = new(_target.Position.X, PlatformSnapPosY, Node.Position.Z);
        Node.Position = _destination with { Z = Node.Position.Z };
        UpdateParallaxes();
        UpdateView();
        (_viewLastX, _viewLastY) = (_target?.Position.X ?? 0, _destination.Y);
        _isDirtyView = true;
    }

    public bool Lock() => _isLock = true;

    public bool UnLock()
    {
        _isLock = false;
        return true;
    }

    /// <summary>Shakes also while the camera is locked.</summary>
    public void ManualShake(float radius, float speed, float duration)
    {
        Shake(radius, speed, duration);
        EndRide();
        _tween = Node.Lerp(0, 1, duration, _ =>
        {
            UpdateShake();
            UpdateParallaxes(); // else the sky ends within the picture
        });
    }

    public void Shake(float radius, float speed, float duration) => ShakeManager.Shake(radius, speed, duration);
    public void Shake(Vector3 dir, float length, float speed) => ShakeManager.Shake(dir, length, length * ElasticLengthFactor, speed);
    public void Shake(HDirection hdir, float length, float speed) => Shake(hdir.IsLeft() ? DownShakeLeft : DownShakeRight, length, speed);
    public void StopShake() => ShakeManager.Stop();

    /// <summary>To a whole width; 0 is the usual one.</summary>
    public void ZoomTo(float cameraWidth, float timeFactor) =>
        (_targetOrthographicWidth, _zoomTimeFactor) = (cameraWidth > 0 ? cameraWidth * 0.5f : OrthographicWidth, timeFactor);

    protected override void Created()
    {
        _instance = this;
        MainCamera ??= Node.Get<Camera>()!;
        SetWidth(_orthographicWidth);
        _parallaxes = Scenes.Roots.SelectMany(root => root.AllBelow<Parallax>()).ToArray();
        foreach (var layer in _parallaxes)
        {
            layer.Target = Node;
            layer.OnInit();
        }
    }

    protected override void Destroyed()
    {
        _tween.SafeKill();
        ShakeManager.Clear();
    }

    protected override void Step()
    {
        Ride();
        if (!_isStart || _isLock) return;
        if (!Paused) Follow();
        Zoom();
        UpdateShake();
        UpdateParallaxes();
        UpdateView();
        TellView();
    }

    private void SetWidth(float width)
    {
        _orthographicWidth = width;
        MainCamera.HalfHeight = _orthographicHeight = width / Camera.Aspect;
        foreach (var layer in _parallaxes) layer.Zoom = width / OrthographicWidth;
    }

    private void Zoom()
    {
        if (_targetOrthographicWidth <= 0) return;
        var width = float.Lerp(_orthographicWidth, _targetOrthographicWidth, Math.Clamp(Clock.Delta * _zoomTimeFactor, 0, 1));
        var arrived = Math.Abs(_targetOrthographicWidth - width) <= 0.01f;
        SetWidth(arrived ? _targetOrthographicWidth : width);
        if (arrived) _targetOrthographicWidth = -1;
    }

    private void UpdateShake()
    {
        if (ShakeManager.Update(out var deltaX, out var deltaY)) Node.TranslateLocalXY(-deltaX, -deltaY);
    }

    private void UpdateParallaxes()
    {
        foreach (var layer in _parallaxes)
            if (layer.Exists()) layer.OnUpdate();
    }
}
