namespace WildFive;

/// <summary>A first look at the world: a meadow to run about in.</summary>
public static class Meadow
{
    public static void Begin()
    {
        Scenes.Define("Meadow", () => [new Node("Camera") { new Camera() }]);
        Scenes.Load("Meadow");
    }
}
