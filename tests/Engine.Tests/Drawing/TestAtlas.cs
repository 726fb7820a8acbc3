namespace WildFive.Engine.Tests;

/// <summary>An atlas of a few pictures without files. "Panel" is 4 × 4 units large with borders of 1, "Coin" 2 × 1 and stands on its lower left corner.
/// The figure "Scarf" hangs from a height of 3, and 4 below the floor.
/// That of "Thrower" is drawn 20 times as large as it is shown.</summary>
internal static class TestAtlas
{
    public static void Load()
    {
        var index = Path.GetTempFileName();
        File.WriteAllLines(index, ["page A.qoi 100 100", "page B.qoi 100 100", "Panel 0 0 0 40 40 10 20 20 slice=10,10,10,10", "Coin 1 50 50 20 10 10 0 10",
            "rig Scarf scale=1", "Scarf/cloth -1 0 0 0 0 1 0 0 pivot=0,-3 tip=1,4 spring=260,9,10", "Scarf/end -1 0 0 0 0 1 0 0 parent=cloth pivot=1,4",
            "rig Thrower scale=20", "Thrower/stone 0 0 0 20 10 2 0 0"]);
        Atlas.Load(index);
        File.Delete(index);
    }
}
