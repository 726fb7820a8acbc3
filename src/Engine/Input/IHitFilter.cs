namespace WildFive.Engine;

/// <summary>Decides for its whole tree whether a pointer can hit it; if not, what lies behind may be hit.</summary>
public interface IHitFilter
{
    bool LetsThrough(Pointer pointer);
}
