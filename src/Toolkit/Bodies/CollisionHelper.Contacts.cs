using System.Numerics;

namespace WildFive;

// Sorting contacts into the four sides.
public sealed partial class CollisionHelper
{
    public ContactBox LeftCollider
    {
        set
        {
            if (IsAtLeft(value) && (!_leftCollider.Exists() || value.Right() > _leftCollider.Right())) Store(out _leftCollider, value);
        }
    }

    public ContactBox RightCollider
    {
        set
        {
            if (IsAtRight(value) && (!_rightCollider.Exists() || value.Left() < _rightCollider.Left())) Store(out _rightCollider, value);
        }
    }

    /// <summary>An edge that is only grazed holds nobody.</summary>
    public ContactBox BottomCollider
    {
        set
        {
            if (!value.IsPlatform() || value.Top() > _collider.Top() || _collider.IsHOutside(value)) return;
            if (!_bottomCollider.Exists() || value.Top() > _bottomCollider.Top()) Store(out _bottomCollider, value);
        }
    }

    /// <summary>Who stands is not pressed into his floor.</summary>
    public ContactBox TopCollider
    {
        set
        {
            if (_bottomCollider.Exists() || value.Bottom() < _collider.Bottom()) return;
            if (!_topCollider.Exists() || value.Bottom() < _topCollider.Bottom()) Store(out _topCollider, value);
        }
    }

    public void OnTriggerEnterPlatform(ContactBox platform)
    {
        float dx = _owner.DeltaX, dy = _owner.DeltaY;
        if (dx == 0 && dy == 0) return;
        if (dy == 0 && CanStand(platform))
        {
            if (_owner.MovedX != 0) ForwardPlatform(platform); // who is carried there stays where he stands
            return;
        }
        var isFalling = dy < 0;
        if (platform.Node.Get<IMoveable>() is { } mover) (dx, dy) = (dx - mover.DeltaX, dy - mover.DeltaY); // it came to meet him
        if (!platform.IsOneway()) SetCollider(platform, dx, dy);
        else if (isFalling && dy < 0 && ColliderHelper.IsCollideBottom(_collider, platform, dx, dy)) BottomCollider = platform;
    }

    public void OnTriggerEnterBlock(ContactBox block)
    {
        if (IsMoved) SetHCollider(block, _owner.DeltaX);
    }

    public void OnTriggerEnterEnemy(ContactBox col)
    {
        if (IsMoved && _owner.IsStoppedBy(col)) SetCollider(col, _owner.DeltaX, _owner.DeltaY);
    }

    /// <summary>Anything else that has sides: chests, doors, obstacles.</summary>
    public void OnTriggerEnter(ContactBox collider)
    {
        if (!IsMoved || collider.Node.Get<ICollidable>() is not { } sides) return;
        float dx = _owner.DeltaX, dy = _owner.DeltaY;
        if (dy == 0 && sides.IsCollidableTop() && CanStand(collider)) ForwardPlatform(collider);
        else if (dy < 0 && (dx == 0 || (sides.IsCollidableTop() && ColliderHelper.IsCollideBottom(_collider, collider, dx, dy))))
        {
            if (sides.IsCollidableTop()) BottomCollider = collider;
        }
        else if (dy > 0 && (dx == 0 || (sides.IsCollidableBottom() && ColliderHelper.IsCollideTop(_collider, collider, dx, dy))))
        {
            if (sides.IsCollidableBottom()) TopCollider = collider;
        }
        else if (dx < 0 ? sides.IsCollidableRight() : sides.IsCollidableLeft()) SetHCollider(collider, dx);
    }

    public void OnTriggerExit(ContactBox collider)
    {
        // Ground on whose edge he stands can be a side of his, too.
        if (_leftCollider == collider) _leftCollider = null;
        if (_topCollider == collider) _topCollider = null;
        if (_rightCollider == collider) _rightCollider = null;
        if (_bottomCollider != collider) return;
        _bottomCollider = null;
        if (collider.IsPlatform()) LeavePlatform(collider);
    }

    private bool IsAtLeft(ContactBox col) => col.Right() <= _collider.Right();
    private bool IsAtRight(ContactBox col) => col.Left() >= _collider.Left();
    private bool IsMoved => _owner.DeltaX != 0 || _owner.DeltaY != 0;

    private void LeavePlatform(ContactBox platform)
    {
        if (_checkForwardPlatform() && GetAdjacentPlatform(platform) is { } next) ForwardPlatform(next);
        else if (_owner.MovedY != 0) return; // it jumps or falls by itself
        else if (_owner.DeltaX != 0 && _collider.IsHOutside(platform)) OnOutOfPlatform?.Invoke(platform);
        else OnLostPlatform?.Invoke(platform);
    }

    private ContactBox? GetAdjacentPlatform(ContactBox? platform = null)
    {
        var own = _collider.Edges();
        var strip = new Bounds(own.Left - Contacts.Reach, own.Bottom - Eps, own.Right + Contacts.Reach, own.Bottom);
        var count = Contacts.In(strip, Cache.Colliders, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
        {
            var col = Cache.Colliders[i];
            // The strip is rounded, and can reach farther than contacts do: without one, nothing would tell him when that ground ends.
            if (col != platform && own.Touches(col.Bounds, Contacts.Reach) && col.IsPlatform() && CanStand(col)) return col;
        }
        return null;
    }

    // What the feet of a body come past that its floor carries down: it would sink into it.
    private ContactBox? GetPassedGround()
    {
        if (_owner.Platform is not { } floor || _owner.DeltaY >= 0 || _owner.MovedY != 0) return null;
        var (left, bottom, right, _) = _collider.Edges();
        var before = bottom - _owner.DeltaY;
        var count = Contacts.In(new(left, bottom, right, before), Cache.Colliders, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
        {
            var ground = Cache.Colliders[i];
            if (ground != floor && ground.IsPlatform() && ground.Top() > bottom && ground.Top() <= before + Eps && !GoesOnAbove(ground)) return ground;
        }
        return null;
    }

    // Where a solid thing was met: by the way of the body, and in a slanting step by what it came over.
    private void SetCollider(ContactBox col, float dx, float dy)
    {
        if (dy < 0 && ColliderHelper.IsCollideBottom(_collider, col, dx, dy) && !GoesOnAbove(col)) BottomCollider = col;
        else if (dy > 0 && ColliderHelper.IsCollideTop(_collider, col, dx, dy) && !GoesOnBelow(col)) TopCollider = col;
        else SetHCollider(col, dx);
    }

    private void SetHCollider(ContactBox col, float dx)
    {
        if (dx < 0) LeftCollider = col;
        else RightCollider = col;
    }

    private bool CanStand(ContactBox col) => Math.Abs(col.Top() - _collider.Bottom()) <= StepHeight && !GoesOnAbove(col);

    // Ground that lies flush on ground is one wall with it: its seam is neither floor nor ceiling.
    private bool GoesOnAbove(ContactBox ground) => IsWall(ground, ground.Top() + 2 * StepHeight);
    private bool GoesOnBelow(ContactBox ground) => IsWall(ground, ground.Bottom() - 2 * StepHeight);

    // Whether something solid lies at a height over all that the body has of this ground.
    private bool IsWall(ContactBox ground, float y)
    {
        const float eps = Measures.CollisionEps;
        float left = Math.Max(_collider.Left(), ground.Left()), right = Math.Min(_collider.Right(), ground.Right());
        var count = Contacts.In(new(left, y, right, y), Cache.Colliders2, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
        {
            var other = Cache.Colliders2[i];
            if (other != ground && other.Left() <= left + eps && other.Right() >= right - eps && other.IsPlatform() && !other.IsOneway()) return true;
        }
        return false;
    }

    private void Store(out ContactBox? side, ContactBox col)
    {
        side = col;
        _isDirty = true;
    }
}
