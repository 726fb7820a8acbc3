namespace WildFive.Core;

/// <summary>A number that changes by a rule until it has arrived. Its kinds come from pools; who gives one back must not use it any more.</summary>
public class FloatController
{
    public static readonly FloatController Default = new();

    public float Value { get; protected set; }
    public bool Finished { get; protected set; } = true;

    public void Construct(float value, bool isFinished) => (Value, Finished) = (value, isFinished);

    public virtual float Update(float deltaTime)
    {
        if (!Finished) OnUpdate(deltaTime);
        return Value;
    }

    public virtual void ReturnToPool() { }

    public static void ClearPools()
    {
        FixedFloatController.Pool.Clear();
        LerpFloatController.Pool.Clear();
        LerpEaserFloatController.Pool.Clear();
        LerpAnimationCurveFloatController.Pool.Clear();
        SpeedFloatController.Pool.Clear();
        SpeedAdapterFloatController.Pool.Clear();
    }

    protected virtual void OnUpdate(float deltaTime) { }
}

/// <summary>A constant, finished at once unless it loops.</summary>
public sealed class FixedFloatController : FloatController
{
    internal static readonly Pool<FixedFloatController> Pool = new(10);

    public static FixedFloatController Create(float value, bool loop)
    {
        var controller = Pool.Get();
        controller.Construct2(value, loop);
        return controller;
    }

    public void Construct2(float value, bool loop) => Construct(value, !loop);

    public override void ReturnToPool() => Pool.Return(this);
}
