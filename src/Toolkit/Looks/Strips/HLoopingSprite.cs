namespace WildFive;

/// <summary>A row without end: the copy that the camera leaves behind goes to the other end.</summary>
/// <param name="extra">Copies more than fill the view.</param>
public sealed class HLoopingSprite(Camera? camera, Sprite? sprite, int orderInLayer = 0, int extra = 1) : Component
{
    private readonly List<Node> _children = []; // from left to right

    protected override void Created()
    {
        Node.DestroyImmediateChildren();
        if (camera == null || sprite == null || sprite.Size.X <= 0) return;
        Node.SetPositionX(camera.GetLeft());
        var count = (int)MathF.Ceiling(camera.GetWidth() / sprite.Size.X) + extra;
        for (var i = 0; i < count; i++)
        {
            var x = SpriteHelper.GetLeftExtent(sprite) + i * sprite.Size.X;
            var child = new Node($"Child {i + 1}", layer: Node.Layer, at: new(x, 0, 0)) { new SpriteView(sprite) { Order = orderInLayer } };
            Node.Add(child);
            _children.Add(child);
        }
    }

    protected override void AfterFrame()
    {
        if (_children.Count == 0 || !camera.Exists()) return;
        var left = camera.GetLeft();
        while (_children[0].Position.X < left - SpriteHelper.GetRightExtent(sprite!)) Move(0, _children.Count - 1, sprite!.Size.X);
        while (_children[0].Position.X > left + SpriteHelper.GetLeftExtent(sprite!)) Move(_children.Count - 1, 0, -sprite!.Size.X);
    }

    // From one end to beyond the other.
    private void Move(int from, int to, float step)
    {
        var child = _children[from];
        child.SetPositionX(_children[to].Position.X + step);
        _children.RemoveAt(from);
        _children.Insert(to, child);
    }
}
