namespace WildFive;

public sealed record DoubleSprite(Sprite Sprite1, Sprite Sprite2);
public sealed record SpritePair(Sprite? Sprite1, Sprite? Sprite2);
public sealed record TripleSprite(Sprite Sprite1, Sprite Sprite2, Sprite Sprite3);

/// <summary>Effects for every blow but the last, and for the last.</summary>
public sealed record DoubleSceneObject(Template First, Template Last);
