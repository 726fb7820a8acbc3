/*
 * Leaves fading copies of a moving sprite and uses them again instead of destroying them. A copy
 * goes from GetGhost, where the caller places it, through AddGhost into the active list; fading
 * takes it out at opacity 0 and puts it on a stack for the next GetGhost. The laser version sets
 * out copies by angle in its own Update. YoyoGhost sets them out by distance into a controller it
 * is given, and leaves it to that controller's owner to call Update. Construct has to come before
 * the first GetGhost, which needs the template.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Copies that fade and are used again.</summary>
public class GhostController
{
    private readonly List<SpriteView> _activeGhosts = []; // newest first
    private readonly Stack<SpriteView> _deactiveGhosts = [];
    private Node? _parentTransform;
    private Template _template = null!; // set by Construct
    private float _fadeSpeed;           // opacity per second

    public void Construct(Node? parent, Template template, float fadeSpeed) => (_parentTransform, _template, _fadeSpeed) = (parent, template, fadeSpeed);

    public SpriteView GetGhost() => GetGhost(out _);

    /// <summary>
    /// The copy is not yet in the active list: until the caller passes it to AddGhost it neither
    /// fades nor comes back. isNew tells the caller to do the setup that a used copy still has.
    /// </summary>
    public SpriteView GetGhost(out bool isNew)
    {
        isNew = !_deactiveGhosts.TryPop(out var ghost);
        if (isNew) return _template.Copy(_parentTransform).Below<SpriteView>()!;
        ghost!.Node.Active = true;
        return ghost;
    }

    public void AddGhost(SpriteView ghost) => _activeGhosts.Insert(0, ghost);

    public virtual void Update(float deltaTime) => FadeGhosts(deltaTime);

    /// <summary>Leaves no new ones.</summary>
    public void FadeGhosts(float deltaTime)
    {
        // Runs backwards because Release removes the entry at i; going forwards would skip the one
        // that moves into its place.
        for (var i = _activeGhosts.Count - 1; i >= 0; i--)
        {
            var alpha = _activeGhosts[i].Tint.A - _fadeSpeed * deltaTime;
            if (alpha > 0) _activeGhosts[i].SetAlpha(alpha);
            else Release(i);
        }
    }

    /// <summary>
    /// Hides the copies at once and keeps them for later use.
    /// </summary>
    public void Clear()
    {
        for (var i = _activeGhosts.Count - 1; i >= 0; i--) Release(i);
    }

    private void Release(int index)
    {
        var ghost = _activeGhosts[index];
        _activeGhosts.RemoveAt(index);
        ghost.Node.Active = false;
        _deactiveGhosts.Push(ghost);
    }
}

/// <summary>Fills the angle that a turning laser sweeps with fading copies of it, the brightest beside it.</summary>
public sealed class LaserGhostController : GhostController
{
    private Node _ownerTransform = null!; // set by Construct
    private float _length, _angleStep, _startAlpha, _alphaStep, _lastAngle;

    /// <param name="length">Drawn width of a copy.</param>
    /// <param name="angleStep">Degrees between two copies.</param>
    public void Construct(Node owner, Node? parent, Template template, float length, float angleStep, float startAlpha, float alphaStep, float fadeSpeed)
    {
        Construct(parent, template, fadeSpeed);
        (_ownerTransform, _length, _angleStep, _startAlpha, _alphaStep) = (owner, length, angleStep, startAlpha, alphaStep);
    }

    /// <summary>
    /// Call it before the first Update of a sweep; otherwise the gap since the last known angle is
    /// filled with copies as well.
    /// </summary>
    public void Play() => _lastAngle = _ownerTransform.LocalAngle;

    public override void Update(float deltaTime)
    {
        // Fades first, so that this frame's new copies keep their full starting opacity.
        base.Update(deltaTime);
        // Brings the difference into -180 to 180, so crossing 0 is no jump: from 350 to 10 gives
        // -340, which becomes 20. With a step of 5 that makes 4 copies.
        var sweep = MathF.IEEERemainder(_ownerTransform.LocalAngle - _lastAngle, 360);
        var step = sweep > 0 ? _angleStep : -_angleStep;
        var count = (int)(sweep / step);
        if (count <= 0) return;
        // Moves on by whole steps only, and the rest counts in the next frame. It also moves past
        // steps for which the loop below stops early because their opacity would be 0.
        _lastAngle += step * count;
        for (var i = 0; i < count && _startAlpha - i * _alphaStep > 0; i++)
        {
            var ghost = GetGhost(out var isNew);
            // The width stays on a copy when it is used again, so once is enough.
            if (isNew) RendererHelper.SetWidth(ghost, _length);
            ghost.Node.Position = _ownerTransform.Position;
            ghost.Node.LocalAngle = _lastAngle - i * step;
            ghost.SetAlpha(_startAlpha - i * _alphaStep);
            AddGhost(ghost);
        }
    }
}

/// <param name="Step">Way between two copies.</param>
public sealed record YoyoGhostConfig(Template? Template = null, float Step = 0.5f, float StartAlpha = 0.5f, float AlphaStep = 0.1f, float FadeSpeed = 1);

/// <summary>Leaves copies of a spinning yoyo on its way, once it has been given somebody who keeps them.</summary>
public sealed class YoyoGhost : Component
{
    private readonly YoyoGhostConfig _config = EffectConfig.Instance.YoyoGhost;
    private Node _fan = null!; // set when created
    private Vector2 _lastPos;
    private GhostController? _ghostController;

    private Vector2 Place => new(Node.Position.X, Node.Position.Y);

    public void Construct(GhostController ghostController) => _ghostController = ghostController;

    protected override void Created()
    {
        // The second child is the part that spins; a node without one is copied by its own scale
        // and angle.
        _fan = Node.Children.ElementAtOrDefault(1) ?? Node;
        _lastPos = Place;
    }

    protected override void Frame()
    {
        if (_ghostController == null) return;
        var count = (int)(Vector2.Distance(Place, _lastPos) / _config.Step);
        // Also keeps Normalize from a zero vector, which would give NaN places.
        if (count == 0) return;
        var step = Vector2.Normalize(Place - _lastPos) * _config.Step;
        // After a way of 1.7 with a step of 0.5, count is 3, _lastPos moves 1.5 and 0.2 is left
        // for the next frame.
        _lastPos += count * step;
        // The newest copy is the brightest. With the default config the opacities are 0.5, 0.4,
        // 0.3, 0.2 and 0.1, so a frame leaves at most five, however far the yoyo went.
        for (var i = 0; i < count && _config.StartAlpha - i * _config.AlphaStep > 0; i++)
        {
            var ghost = _ghostController.GetGhost();
            ghost.Node.Position = new(_lastPos - i * step, Node.Position.Z);
            (ghost.Node.Scale, ghost.Node.LocalAngle) = (_fan.Scale, _fan.LocalAngle);
            ghost.SetAlpha(_config.StartAlpha - i * _config.AlphaStep);
            _ghostController.AddGhost(ghost);
        }
    }
}
