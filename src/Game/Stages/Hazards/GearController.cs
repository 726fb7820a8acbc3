/*
 * Lays out copies of a gear one tile apart and turns neighbours in opposite directions from one
 * shared angle. Construct fills the list and Frame advances the angle.
 */
using System.Numerics;

namespace WildFive;

/// <summary>A row of gears that turn each other.</summary>
public sealed class GearController : Component
{
    private readonly List<Node> _gears = [];
    private float _angleOffset, _speed, _angle; // degrees

    public void Construct(Template template, Colour color, int count, float angleOffset, float speed, bool isVertical, int sortingOrder)
    {
        (_angleOffset, _speed) = (angleOffset, speed);
        var step = isVertical ? new Vector3(0, -Configs.TileHeight, 0) : new Vector3(Configs.TileWidth, 0, 0);
        for (var i = 0; i < count; i++)
        {
            var gear = template.Copy(Node);
            // The first centre lies half a tile right of and below the node; in a level row the
            // third lies 2.5 widths to the right.
            gear.LocalPosition = new Vector3(Configs.TileWidth, -Configs.TileHeight, 0) / 2 + i * step;
            var view = gear.Get<SpriteView>()!;
            (view.Order, view.Tint) = (sortingOrder, color);
            if (i % 2 == 1) gear.Scale = new(-1, 1);
            _gears.Add(gear);
        }
        // Sets the angles before the first frame.
        Turn();
    }

    protected override void Frame()
    {
        _angle = (_angle + _speed * Clock.Delta) % 360;
        Turn();
    }

    private void Turn()
    {
        // With an offset of 10 and an angle of 30, even gears stand at 30 and odd ones at -20.
        for (var i = 0; i < _gears.Count; i++) _gears[i].LocalAngle = i % 2 == 0 ? _angle : _angleOffset - _angle;
    }
}
