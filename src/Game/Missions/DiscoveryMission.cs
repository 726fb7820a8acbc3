/*
 * Counts finds of one kind towards a mission, told through a direct OnDiscover call instead of a
 * Messenger listener.
 */
namespace WildFive;

public sealed class DiscoveryMission(DiscoveryTarget target) : Mission
{
    public override MissionAction Action => MissionAction.Discover;
    public override int TargetId => (int)target;
    protected override string TargetName => Nearest<DiscoveryTarget>();

    public override string GetDescription() => $"Discover {target.GetName()} {Total} {Times(Total)}";

    public override void OnDiscover(DiscoveryTarget found)
    {
        if (found == target) Count++;
    }
}
