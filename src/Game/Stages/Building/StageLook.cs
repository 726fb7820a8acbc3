namespace WildFive;

/// <summary>The pictures of a zone. What a zone has none of comes from the meadow.</summary>
public sealed class StageLook(string zone)
{
    private readonly Dictionary<string, Sprite> _sprites = [];

    public static StageLook Of(int zone) => new(PlatformFactory.GetData(zone - 1)?.Name ?? "Meadow");

    public Sprite this[string name]
    {
        get
        {
            if (_sprites.TryGetValue(name, out var known)) return known;
            var own = new Sprite(zone + name);
            var sprite = zone == "Meadow" || own.Texture == null ? new(name) : own;
            Atlas.Current.Expect(sprite); // it may stand at the far end of the stage
            return _sprites[name] = sprite;
        }
    }
}
