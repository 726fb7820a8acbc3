namespace WildFive;

/// <summary>For values that are tuned for the whole game at once; so far there are none.</summary>
public sealed record GameConfig : SingletonAsset<ItemConfig>;
