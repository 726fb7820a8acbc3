namespace WildFive.Engine;

/// <summary>States, triggers and parameters of clips go by the hash of their name; upper and lower case differ.</summary>
public static class Names
{
    public static int Hash(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name) hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }
}
