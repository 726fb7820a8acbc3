/*
 * Builds the lift as an inactive tree whose rider node, cabin drawing and clip players are also
 * handed to Elevator, so that it can move the rider with the cabin and play both clips together.
 */
namespace WildFive;

public static partial class Templates
{
    public static readonly Template Elevator = new(static () =>
    {
        // The front drops from 1 to -1 when the lift leaves, which still keeps it before the cabin
        // at -2.
        RigView cabin = ElevatorPart(Art.Elevator, order: -2), front = ElevatorPart(Art.ElevatorFront, order: 1);
        ClipPlayer cabinClips = new() { First = "Descend" }, frontClips = new() { First = "Descend" };
        var rider = new Node("Rider", at: new(0, 12, 0)); // above the picture
        return new Node("Elevator", active: false)
        {
            new Elevator(cabin, rider, cabinClips, frontClips), new SortGroup(SortLayers.Character),
            new Node("Cabin") { cabin, cabinClips, new ClipSounds((Sounds.LiftBell, ["bell"]), (Sounds.RhinoThud, ["thud", "knock"])) },
            rider,
            new Node("Front") { front, frontClips, new ElevatorFront(front) },
        };
    });

    private static RigView ElevatorPart(Sprite drawing, int order) => new(drawing) { SortLayer = SortLayers.Character, Order = order };
}
