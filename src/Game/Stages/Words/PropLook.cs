namespace WildFive;

/// <summary>What a prop shows. Each zone has its own; what a zone lacks is not seen there.</summary>
public enum PropLook
{
    Rock, Tree, SignUp, SignDanger, Column, Jar, Bell, Cairn, Lantern, Log, Snowman, Anchor,
    Hay, Scarecrow, Cart, Fence, Tent, Well, Bench, Skis, Boat, Stool, Barrel, Igloo, Throne, Clock,
    Bush1, Bush2, // behind whoever fights there; a bush stands before him
}
