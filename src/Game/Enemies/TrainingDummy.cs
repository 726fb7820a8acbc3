/*
 * An enemy with fixed hit points that only answers with animations: one when stunned, one when he
 * dies. The template builds the node he lives on, with his contact box, and a child that holds the
 * rig and its clip player.
 */
namespace WildFive;

/// <summary>Stands where it was put, takes everything, and dies.</summary>
public sealed class TrainingDummy : Enemy
{
    private const float GoneTime = 0.8f; // s

    public override int ConfigHp => 48;
    public override bool HasShadow => true;

    public override void OnDie(HDirection direction)
    {
        base.OnDie(direction);
        SetAnimationTrigger(TriggerHelper.Die);
        // The node stays for 0.8 s after death, so the dying animation can be seen before it goes.
        Node.DelayCall(GoneTime, Node.Destroy);
    }

    protected override void OnStun(HDirection direction) => SetAnimationTrigger(TriggerHelper.Stun1);
}

public static partial class Templates
{
    public static readonly Template TrainingDummy = new(() => new Node("Dummy", Constants.Enemy, Layers.Enemy)
    {
        new ContactBox(0.8f, 1.5f, 0, 0.75f), new TrainingDummy(), new SortGroup(SortLayers.Character),
        new Node("Rig") { new RigView(Art.Wolf) { SortLayer = SortLayers.Character }, new ClipPlayer() },
    });
}
