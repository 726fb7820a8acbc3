namespace WildFive;

/// <summary>Which kinds of views a list of colour adapters is made for.</summary>
[Flags]
public enum RendererType { None = 0, SpriteRenderer = 1, ParticleSytem = 2, All = 3 }
