using System.Numerics;

namespace WildFive;

/// <summary>Lets a bird's picture hover around the place where it really is.</summary>
public sealed class Hover(Bird bird)
{
    private const float ReturnRate = 15; // how much of its way to the middle, a second

    private Vector3 _flyStartPos, _flyEndPos, _place; // from the bird, the same whichever way it looks
    private float _flyProgress = 1, _flyTime = 1; // s of the present leg
    private bool _stopFly;

    private Node Picture => bird.Node.Children[0];

    public void Update()
    {
        if (_stopFly) _place *= Math.Max(0, 1 - ReturnRate * Clock.Delta); // at once, it would leap
        else
        {
            _flyProgress += Clock.Delta / _flyTime;
            if (_flyProgress >= 1) FlyToNextPoint();
            else _place = Vector3.Lerp(_flyStartPos, _flyEndPos, _flyProgress);
        }
        Picture.LocalPosition = _place with { X = _place.X * bird.Direction.Sign() };
    }

    public void Stop() => _stopFly = true;

    public void Continue()
    {
        _stopFly = false;
        FlyToNextPoint();
    }

    private void FlyToNextPoint()
    {
        var (radius, speed) = (bird.Config.FlyRadius, bird.Config.FlySpeed);
        _flyStartPos = _place;
        var x = Chance.Between(-radius, radius);
        _flyEndPos = new(x, Chance.Between(-radius, radius), 0);
        (_flyProgress, _flyTime) = (0, Math.Max(Vector3.Distance(_flyStartPos, _flyEndPos) / speed, Clock.StepLength));
    }
}
