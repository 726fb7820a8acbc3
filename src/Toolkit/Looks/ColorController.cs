namespace WildFive;

/// <summary>Opacity alone.</summary>
public class ColorAdapter2
{
    public virtual void SetAlpha(float a) { }
}

public sealed class SpriteRendererColorAdapter2(SpriteView spriteRenderer) : ColorAdapter2
{
    public override void SetAlpha(float a) => spriteRenderer.SetAlpha(a);
}

public sealed class RendererColorAdapter2(View renderer) : ColorAdapter2
{
    public override void SetAlpha(float a) => RendererHelper.SetAlpha(renderer, a);
}

/// <summary>The opacity of a whole tree at once. Who joins the list later is not touched.</summary>
public sealed class ColorController(List<ColorAdapter2> colorAdapters)
{
    private readonly int _count = colorAdapters.Count;

    public void SetAlpha(float a)
    {
        for (var i = 0; i < _count; i++) colorAdapters[i].SetAlpha(a);
    }
}
