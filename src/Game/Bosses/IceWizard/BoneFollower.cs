using System.Numerics;

namespace WildFive;

/// <summary>Keeps its node at a bone or point of a figure.</summary>
public sealed class BoneFollower(RigView rig, string bone) : Component
{
    protected override void Created() => AfterFrame();

    protected override void AfterFrame() => Node.Position = new Vector3(rig.Point(bone), Node.Position.Z);
}
