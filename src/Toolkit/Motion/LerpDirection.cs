/*
 * Names the ways to run an interpolation; IsInfinite picks those that do not finish by themselves.
 */
namespace WildFive;

public enum LerpDirection { Forward, ForwardLoop, PingPong, PingPongLoop }

public static class LerpDirectionHelper
{
    public static bool IsInfinite(this LerpDirection direction) => direction is LerpDirection.ForwardLoop or LerpDirection.PingPongLoop;
}
