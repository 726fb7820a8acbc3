/*
 * Sets Active to false in Play, and needs no time for it.
 */
namespace WildFive;

/// <summary>Switches its target off.</summary>
public sealed class HideAction : BaseAction
{
    public static HideAction Create() => new();

    public override void Play(Node target) => target.Active = false;
}
