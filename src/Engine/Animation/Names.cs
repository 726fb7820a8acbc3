using System.Collections.Concurrent;

namespace WildFive.Engine;

/// <summary>States, triggers and parameters of clips go by the hash of their name; upper and lower case differ.</summary>
public static class Names
{
    private static readonly ConcurrentDictionary<int, string> _hashed = [];

    public static int Hash(string name)
    {
        var hash = 2166136261u;
        foreach (var letter in name) hash = (hash ^ letter) * 16777619;
        _hashed.TryAdd((int)hash, name);
        return (int)hash;
    }

    /// <summary>For people, who can't read hashes.</summary>
    internal static string Of(int hash) => _hashed.GetValueOrDefault(hash, "?");
}
