using System.Numerics;

namespace WildFive;

/// <summary>
/// Keeps a walking body on and against platforms. It holds at most one collider per side, the nearest one.
/// <see cref="Fix"/> cancels what would go into a side, contacts fill and free the sides, <see cref="OnUpdate"/> pushes the body out, also of solid ground
/// that it did not meet by itself, and tells what it met.
/// </summary>
public sealed partial class CollisionHelper
{
    public const float Eps = 0.001f; // height of the strip under the feet in which the next platform is looked for

    private const float StepHeight = 0.01f; // a top this near to the feet is stepped on

    private ContactBox? _leftCollider, _topCollider, _rightCollider, _bottomCollider;
    private Func<bool> _checkForwardPlatform = DefaultCheckForwardPlatform;
    private bool _isForwardBottom, _isDirty;
    private IWalker _owner = null!;      // set by Construct
    private ContactBox _collider = null!;

    public Callback<ContactBox>? OnLandingPlatform { private get; set; }

    /// <summary>Stepped across onto the next platform.</summary>
    public Callback<ContactBox>? OnForwardPlatform { private get; set; }

    /// <summary>The head met a platform.</summary>
    public Callback<ContactBox>? OnStickPlatform { private get; set; }

    /// <summary>A platform blocks a side.</summary>
    public Callback<ContactBox>? OnHitPlatform { private get; set; }

    /// <summary>Walked off its end.</summary>
    public Callback<ContactBox>? OnOutOfPlatform { private get; set; }

    /// <summary>The floor went away under the feet.</summary>
    public Callback<ContactBox>? OnLostPlatform { private get; set; }
    public Callback<ContactBox>? OnHitBlock { private get; set; }

    /// <summary>Whether to look for the next platform when the floor ends; none always does.</summary>
    public Func<bool>? CheckForwardPlatform { set => _checkForwardPlatform = value ?? DefaultCheckForwardPlatform; }

    public void Construct(IWalker owner) => (_owner, _collider) = (owner, owner.Collider);

    public void OnStart(ContactBox? platform) => _bottomCollider = platform;
    public void SetBottom(ContactBox? platform) => _bottomCollider = platform;
    public void LeaveWalls() => _leftCollider = _topCollider = _rightCollider = null;

    public void ForwardPlatform(ContactBox platform)
    {
        _bottomCollider = platform;
        _isForwardBottom = _isDirty = true;
    }

    /// <summary>Takes out of the next displacement what would go into a side. Rising leaves the platform.</summary>
    public void Fix(ref float deltaX, ref float deltaY)
    {
        if ((deltaX < 0 && Blocks(_leftCollider)) || (deltaX > 0 && Blocks(_rightCollider))) deltaX = 0;
        if (deltaY < 0 && Blocks(_bottomCollider)) deltaY = 0;
        if (deltaY <= 0) return;
        if (_owner.Platform is { } platform)
        {
            if (_bottomCollider == platform) _bottomCollider = null;
            _owner.DetachPlatform();
        }
        if (Blocks(_topCollider)) deltaY = 0;
    }

    /// <summary>After the contacts of a step.</summary>
    public void OnUpdate()
    {
        var touched = _collider.Edges();
        if (GetPassedGround() is { } ground) ForwardPlatform(ground);
        if (_isDirty) PushOut();
        LeaveGround(touched);
        if (_isDirty) Tell();
    }

    // Feet rest exactly on their floor; all other sides keep the padding. A foe who has gone past in the meantime pushes nobody over to his other side.
    private void PushOut()
    {
        const float padding = Measures.CollisionPadding;
        var own = _collider.Edges();
        float x = 0, y = 0;
        if (_leftCollider.Exists() && IsAtLeft(_leftCollider)) x += _leftCollider.Right() - own.Left + padding;
        if (_rightCollider.Exists() && IsAtRight(_rightCollider)) x -= own.Right - _rightCollider.Left() + padding;
        _owner.Node.Position += new Vector3(x, 0, 0);
        var lands = _bottomCollider.Exists() && _owner.Platform == null && !_isForwardBottom;
        if (lands && _collider.IsHOutside(_bottomCollider!)) _bottomCollider = null; // its edge was grazed on the way into the side
        if (_bottomCollider.Exists()) y += _bottomCollider.Top() - own.Bottom;
        if (_topCollider.Exists()) y -= own.Top - _topCollider.Bottom() + padding;
        _owner.Node.Position += new Vector3(0, y, 0);
    }

    private void Tell()
    {
        var stepped = _isForwardBottom;
        _isDirty = _isForwardBottom = false;
        var floor = _bottomCollider.OrNone();
        if (floor != null && floor.IsPlatform() && floor != _owner.Platform) (stepped ? OnForwardPlatform : OnLandingPlatform)?.Invoke(floor);
        if (_topCollider.Exists() && _topCollider.IsPlatform()) OnStickPlatform?.Invoke(_topCollider);
        TellSide(_leftCollider);
        TellSide(_rightCollider);
    }

    private void TellSide(ContactBox? side)
    {
        if (!side.Exists()) return;
        if (side.IsPlatform()) OnHitPlatform?.Invoke(side);
        else if (side.IsBlock()) OnHitBlock?.Invoke(side);
    }

    // What was switched off, a broken platform, stays in its slot but blocks nothing.
    private static bool Blocks(ContactBox? side) => side.Exists() && side.Enabled;

    private static bool DefaultCheckForwardPlatform() => true;
}
