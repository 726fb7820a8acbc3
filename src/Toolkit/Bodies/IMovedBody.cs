using System.Numerics;

namespace WildFive;

public interface IMovedBody
{
    /// <summary>Where it was at the end of its last step.</summary>
    Vector3 LastPosition { get; }
}
