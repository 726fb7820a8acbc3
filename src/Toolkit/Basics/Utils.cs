namespace WildFive;

public static class Utils
{
    /// <summary>0, 1, 2 … for a list that is to be shuffled or walked through in another order.</summary>
    public static int[] CreateIndices(int length) => length.ToIndices();
}
