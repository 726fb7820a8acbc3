namespace WildFive;

/// <summary>Knows one kind of motion and turns the time of a step into a displacement. Whoever owns it corrects that and moves himself.</summary>
public class BaseMover
{
    /// <summary>Finished and never started.</summary>
    public static readonly BaseMover Null = new();

    public float DeltaX { get; set; }
    public float DeltaY { get; set; }
    public bool Finished { get; set; } = true;

    /// <summary>-1 to the left, 1 to the right, 0 for neither.</summary>
    protected float DirX { get; private set; }

    public HDirection HDirection
    {
        get => DirX.ToHDirection();
        set => DirX = value.ToValue();
    }

    public virtual float Speed
    {
        get => 0;
        set { }
    }

    public virtual void Construct(HDirection direction)
    {
        DeltaX = DeltaY = 0;
        HDirection = direction;
        Finished = false;
    }

    public void Stop() => Finished = true;

    /// <returns>Whether it moved in this step.</returns>
    public bool Update(float deltaTime)
    {
        if (Finished) return false;
        DeltaX = DeltaY = 0;
        OnUpdate(deltaTime);
        return DeltaX != 0 || DeltaY != 0;
    }

    protected virtual void OnUpdate(float deltaTime) { }

    /// <summary>Cuts the last step, so that the way is covered exactly.</summary>
    protected static float Cover(float step, float distance, ref float length, out bool finished)
    {
        length += Math.Abs(step);
        finished = step != 0 && length >= distance;
        return finished ? step - Math.Sign(step) * (length - distance) : step;
    }
}
