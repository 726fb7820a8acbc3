namespace WildFive;

/// <summary>Flies a jump. Past its landing height it goes on falling until it is stopped.</summary>
public sealed class ParabolaMover : BaseMover
{
    // The parameter runs from 0 at take-off over half the height at the top to the whole height at the landing.
    private float _height, _speedY, _curY, _prevY;

    public override float Speed { get; set; }
    public float Height { set => _height = value; }
    public float SpeedY { set => _speedY = value; }

    public void JumpUp(float height, float speedX, float speedY) => Start(height, speedX, speedY, 0, 0);

    public void JumpUp(Parabola2 parabola) => JumpUp(parabola.Height, parabola.SpeedX, parabola.SpeedY);

    /// <summary>Begins part of the way up, at a height above take-off.</summary>
    public void JumpUp(float height, float speedX, float speedY, float y)
    {
        y = Math.Min(y, height); // above the top there is no way up
        Start(height, speedX, speedY, (height - MathF.Sqrt(height * (height - y))) / 2, y);
    }

    /// <summary>Begins with so much left to climb.</summary>
    public void JumpUp(Parabola2 parabola, float top) => JumpUp(parabola.Height, parabola.SpeedX, parabola.SpeedY, parabola.Height - top);

    public void JumpUp2(float distance, float height, float top, float speedX) => JumpUp(height, speedX, height * speedX / distance, height - top);

    /// <summary>Begins at the top and falls.</summary>
    public void JumpDown(Parabola2 parabola) => JumpDown(parabola.Height, parabola.SpeedX, parabola.SpeedY);

    public void JumpDown(float height, float speedX, float speedY) => Start(height, speedX, speedY, height / 2, height);

    protected override void OnUpdate(float deltaTime)
    {
        _curY += _speedY * deltaTime;
        var share = _curY / _height;
        var y = 4 * _height * share * (1 - share);
        DeltaY = y - _prevY;
        _prevY = y;
        DeltaX = DirX * Speed * deltaTime;
    }

    private void Start(float height, float speedX, float speedY, float curY, float prevY)
    {
        (_height, Speed, _speedY, _curY, _prevY) = (height, speedX, speedY, curY, prevY);
        Finished = false;
    }
}
