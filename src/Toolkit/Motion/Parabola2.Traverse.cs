namespace WildFive;

// Walks along an arc in small steps. Points of the way up count from take-off, those of the way down from the top.
public sealed partial class Parabola2
{
    /// <summary>To the top; the callback returns whether to go on.</summary>
    public void TraverseUp(HDirection direction, float stepX, float stepY, bool skipFirst, Func<float, float, bool> callback)
    {
        if (!skipFirst && !callback(0, 0)) return;
        var side = direction.Sign();
        float x = 0, y = 0;
        while (StepUp(ref x, ref y, stepX, stepY))
            if (!callback(side * x, y)) return;
        callback(side * Distance / 2, Height);
    }

    public void TraverseUp(HDirection direction, float stepX, bool skipFirst, Func<float, float, bool> callback) =>
        TraverseUp(direction, stepX, float.PositiveInfinity, skipFirst, callback);

    /// <returns>How many points were written; what finds no more room is left out.</returns>
    public int TraverseUp(HDirection direction, float stepX, float stepY, bool skipFirst, float[] xs, float[] ys)
    {
        var count = 0;
        if (!skipFirst) (xs[0], ys[count++]) = (0, 0);
        var side = direction.Sign();
        float x = 0, y = 0;
        while (count < xs.Length - 1 && StepUp(ref x, ref y, stepX, stepY)) (xs[count], ys[count++]) = (side * x, y);
        (xs[count], ys[count++]) = (side * Distance / 2, Height);
        return count;
    }

    /// <summary>From the top down to an end point, which is reported last.</summary>
    public void TraverseDown(float endX, float endY, float stepX, float stepY, bool skipFirst, Func<float, float, bool> callback) =>
        TraverseDown(endX, endY, stepX, stepY, Height + endY, skipFirst, callback);

    public void TraverseDown(float endX, float endY, float stepX, bool skipFirst, Func<float, float, bool> callback) =>
        TraverseDown(endX, endY, stepX, float.PositiveInfinity, float.NegativeInfinity, skipFirst, callback);

    public int TraverseDown(float endX, float endY, float stepX, float stepY, bool skipFirst, float[] xs, float[] ys)
    {
        var count = 0;
        if (!skipFirst) (xs[0], ys[count++]) = (0, 0);
        float side = endX < 0 ? -1 : 1, x = Distance / 2, y = Height;
        while (count < xs.Length - 1 && StepDown(ref x, ref y, stepX, stepY, Height + endY, Math.Abs(endX) + Distance / 2))
            (xs[count], ys[count++]) = (side * (x - Distance / 2), y - Height);
        (xs[count], ys[count++]) = (endX, endY);
        return count;
    }

    private void TraverseDown(float endX, float endY, float stepX, float stepY, float lowest, bool skipFirst, Func<float, float, bool> callback)
    {
        if (!skipFirst && !callback(0, 0)) return;
        float side = endX < 0 ? -1 : 1, x = Distance / 2, y = Height;
        while (StepDown(ref x, ref y, stepX, stepY, lowest, Math.Abs(endX) + Distance / 2))
            if (!callback(side * (x - Distance / 2), y - Height)) return;
        callback(endX, endY);
    }

    // Where the arc is too steep, the step is cut to its height.
    private bool StepUp(ref float x, ref float y, float stepX, float stepY)
    {
        if (!(stepX > 0 && stepY > 0)) return false;
        var (nextX, nextY) = (x + stepX, At(x + stepX));
        if (nextY - y > stepY) (nextX, nextY) = (Distance / 2 - GetX(y + stepY), y + stepY);
        (x, y) = (nextX, nextY);
        return y < Height && x < Distance / 2;
    }

    private bool StepDown(ref float x, ref float y, float stepX, float stepY, float lowest, float farthest)
    {
        if (!(stepX > 0 && stepY > 0)) return false;
        var (nextX, nextY) = (x + stepX, At(x + stepX));
        if (y - nextY > stepY) (nextX, nextY) = (Distance / 2 + GetX(y - stepY), y - stepY);
        (x, y) = (nextX, nextY);
        return y > lowest && x < farthest;
    }

    private float At(float x) => 4 * Height * (x / Distance) * (1 - x / Distance);
}
