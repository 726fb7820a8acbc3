namespace WildFive;

/// <summary>Drops a node to the floor.</summary>
public sealed class FallHelper(Node target, float minY, Callback? callback)
{
    private const float Acc = 0.1f;
    private float _speed = 10; // units per second

    /// <returns>Whether it lies on the floor.</returns>
    public bool Update(float deltaTime)
    {
        _speed += Acc * deltaTime * deltaTime;
        var place = target.Position;
        var y = place.Y - _speed * deltaTime;
        target.Position = place with { Y = Math.Max(y, minY) };
        if (y > minY) return false;
        callback?.Invoke();
        return true;
    }
}
