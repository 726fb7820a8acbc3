using System.Numerics;

namespace WildFive.Engine;

/// <summary>Decides for its whole tree whether widgets can be hit at a pixel; if not, what lies behind them may be.</summary>
public interface IHitFilter
{
    bool LetsThrough(Vector2 pixel);
}
