namespace WildFive;

/// <summary>Owns one tween at a time and ends it with itself.</summary>
public abstract class TweenBehaviour : Component
{
    private Tween? _tweener;

    protected void PlayTween(Tween tween)
    {
        StopTween();
        _tweener = tween.Kept();
    }

    protected void StopTween()
    {
        _tweener?.Kill();
        _tweener = null;
    }

    protected override void Destroyed() => StopTween();
}
