/*
 * Keeps a short queue of pictures, so that whoever acts on Seen acts on the past. Look gathers the
 * contact boxes within the camera's window, Note sorts them into foes, harms, potions and grounds,
 * and SpeedOf measures how a box moved since it was last noted. Look must have run once before
 * Seen is read, since peeking into an empty queue throws.
 */
using System.Numerics;

namespace WildFive.Play;

/// <summary>What he sees: the camera's window, as it was a few looks ago. Nothing beyond its edges, and nothing that has no picture.</summary>
public sealed class Eyes(int looksBehind)
{
    private readonly Queue<Picture> _pictures = [];
    private readonly Dictionary<ContactBox, (Bounds Box, double Time)> _last = [];
    private readonly Dictionary<ContactBox, Ground> _passed = [];
    private readonly ContactBox[] _found = new ContactBox[1024];

    /// <summary>What he has understood by now.</summary>
    public Picture Seen => _pictures.Peek();

    public void Look()
    {
        // With looksBehind 2, three looks make new pictures; the fourth refills the first, and
        // Seen is then the second. A Picture kept from Seen is therefore overwritten later.
        var picture = _pictures.Count > looksBehind ? _pictures.Dequeue() : new();
        picture.Time = Clock.Now;
        picture.Window = new(CameraManager.CameraLeft, CameraManager.CameraBottom, CameraManager.CameraRight, CameraManager.CameraTop);
        picture.Grounds.Clear();
        picture.Foes.Clear();
        picture.Harms.Clear();
        picture.Potions.Clear();
        picture.Arrow = Scenes.Find<EnemyNavigation>() is { IsShow: true } arrow ? PointedAt(arrow.Node) : null;
        var count = Contacts.In(picture.Window, _found);
        for (var i = 0; i < count; i++) Note(picture, _found[i]);
        // Comes after the notes, which bring _passed up to date. A ground counts by the box it had
        // when last seen, and only while its node is active.
        picture.Remembered.Clear();
        foreach (var (box, ground) in _passed)
            if (!ground.Box.Touches(picture.Window) && box.Node.Active) picture.Remembered.Add(ground);
        _pictures.Enqueue(picture);
    }

    private static Vector2 PointedAt(Node arrow)
    {
        // The angle is in degrees: an arrow at (10, 3) with angle 90 points at (10, 7).
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(arrow.Angle));
        return new Vector2(arrow.Position.X, arrow.Position.Y) + 4 * new Vector2(cos, sin);
    }

    private void Note(Picture picture, ContactBox box)
    {
        var node = box.Node;
        if (box.IsPlayer()) return;
        if (box.IsItem())
        {
            if (node.Get<ItemObject>() is { ItemType: ItemType.Hp }) picture.Potions.Add(new(box.Bounds.Centre.X, box.Bounds.Bottom));
        }
        else if (box.IsEnemy())
        {
            if (node.Get<Enemy>() is { Died: false } foe)
            {
                picture.Foes.Add(new(foe.EnemyType, box.Bounds, SpeedOf(box), foe.Animator?.Clip?.Name ?? "", foe.Direction.IsRight()));
                if (foe.EnemyType == EnemyType.Worm) picture.Harms.Add(new(box.Bounds, SpeedOf(box), IsShot: false));
            }
        }
        else if (box.IsObstacle()) picture.Harms.Add(new(box.Bounds, SpeedOf(box), IsShot: false));
        else if (node.Layer == Layers.EnemyBullet) picture.Harms.Add(new(box.Bounds, SpeedOf(box), IsShot: true));
        else if (box.IsBlock() || box.IsPlatform())
            picture.Grounds.Add(_passed[box] = new(box.Bounds, SpeedOf(box), !box.IsBlock() && box.IsOneway(), box.IsElasticable(),
                node.Get<Door>() != null, node.Get<BreakPlatform>() != null));
    }

    /// <summary>
    /// Units per second, from centre to centre: 0.5 units in 0.125 s give 4. Zero at first sight,
    /// when no time has passed, and after a gap of 0.5 s or more.
    /// </summary>
    private Vector2 SpeedOf(ContactBox box)
    {
        var (now, bounds) = (Clock.Now, box.Bounds);
        var speed = _last.TryGetValue(box, out var last) && now - last.Time is > 0 and < 0.5
            ? (bounds.Centre - last.Box.Centre) / (float)(now - last.Time) : default;
        _last[box] = (bounds, now);
        return speed;
    }
}
