namespace WildFive;

/// <summary>The order of the plain mesh on its node, kept within 16 bits.</summary>
public sealed class MeshRendererHelper : Component
{
    public int OrderInLayer
    {
        get => Node.Get<MeshView>()?.Order ?? 0;
        set => Node.Get<MeshView>()?.Order = Math.Clamp(value, short.MinValue, short.MaxValue);
    }
}
