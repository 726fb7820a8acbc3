/*
 * Gives callers a whole-number weight to read, whatever the type.
 */
namespace WildFive;

public interface IWeighted
{
    int Weight { get; }
}
