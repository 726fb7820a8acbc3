using System.Numerics;

namespace WildFive;

// Sorting contacts into the four sides.
public sealed partial class CollisionHelper
{
    public ContactBox LeftCollider
    {
        set
        {
            if (value.Right() <= _collider.Right() && (!_leftCollider.Exists() || value.Right() > _leftCollider.Right())) Store(out _leftCollider, value);
        }
    }

    public ContactBox RightCollider
    {
        set
        {
            if (value.Left() >= _collider.Left() && (!_rightCollider.Exists() || value.Left() < _rightCollider.Left())) Store(out _rightCollider, value);
        }
    }

    public ContactBox BottomCollider
    {
        set
        {
            if (!value.IsPlatform() || value.Top() > _collider.Top()) return;
            if (!_bottomCollider.Exists() || value.Top() > _bottomCollider.Top()) Store(out _bottomCollider, value);
        }
    }

    /// <summary>Who stands is not pressed into his floor but pushed out beside the ceiling.</summary>
    public ContactBox TopCollider
    {
        set
        {
            if (value.Bottom() < _collider.Bottom() || (_topCollider.Exists() && value.Bottom() >= _topCollider.Bottom())) return;
            if (_bottomCollider.Exists()) NudgeAside(value);
            else Store(out _topCollider, value);
        }
    }

    public void OnTriggerEnterPlatform(ContactBox platform)
    {
        float dx = _owner.DeltaX, dy = _owner.DeltaY;
        var isSolid = !platform.IsOneway();
        if (dx == 0 && dy == 0 && !(isSolid && platform.IsMoveable())) return;
        if (dy == 0 && CanStand(platform))
        {
            if (_owner.MovedX != 0) ForwardPlatform(platform); // who is carried there stays where he stands
        }
        else if (isSolid) Meet(platform, dx, dy);
        else if (dy < 0 && (dx == 0 ? WasAbove(platform, dy) : ColliderHelper.IsCollideBottom(_collider, platform, dx, dy))) BottomCollider = platform;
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
        if (_leftCollider == collider) _leftCollider = null;
        else if (_topCollider == collider) _topCollider = null;
        else if (_rightCollider == collider) _rightCollider = null;
        else if (_bottomCollider == collider)
        {
            _bottomCollider = null;
            if (collider.IsPlatform()) LeavePlatform(collider);
        }
    }

    private bool IsMoved => _owner.DeltaX != 0 || _owner.DeltaY != 0;

    private void LeavePlatform(ContactBox platform)
    {
        if (_checkForwardPlatform() && GetAdjacentPlatform(platform) is { } next) ForwardPlatform(next);
        else if (_owner.MovedY != 0) return; // it jumps or falls by itself
        else if (_owner.DeltaX != 0 && _collider.IsHOutside(platform)) OnOutOfPlatform?.Invoke(platform);
        else OnLostPlatform?.Invoke(platform);
    }

    private ContactBox? GetAdjacentPlatform(ContactBox platform)
    {
        var own = _collider.Edges();
        var strip = new Bounds(own.Left, own.Bottom - Eps, own.Right, own.Bottom);
        var count = Contacts.In(strip, Cache.Colliders, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
        {
            var col = Cache.Colliders[i];
            if (col != platform && col.IsPlatform() && CanStand(col)) return col;
        }
        return null;
    }

    // What the feet of a body come past that its floor carries down: it would sink into it.
    private ContactBox? GetPassedGround()
    {
        if (_owner.Platform is not { } floor || _owner.DeltaY >= 0 || _owner.MovedY != 0) return null;
        return GetPassedGround(-_owner.DeltaY, floor);
    }

    private ContactBox? GetPassedGround(float way, ContactBox? floor = null)
    {
        var (left, bottom, right, _) = _collider.Edges();
        var before = bottom + way;
        var count = Contacts.In(new(left, bottom, right, before), Cache.Colliders, LayerMasks.DefaultOrPlatform);
        for (var i = 0; i < count; i++)
        {
            var ground = Cache.Colliders[i];
            if (ground != floor && ground.IsPlatform() && ground.Top() > bottom && ground.Top() <= before + Eps && !GoesOnAbove(ground)) return ground;
        }
        return null;
    }

    // Ground that moves comes to a body also when the body stands: the way between them counts.
    private void Meet(ContactBox ground, float dx, float dy)
    {
        if (ground.Node.Get<IMoveable>() is { } mover) (dx, dy) = (dx - mover.DeltaX, dy - mover.DeltaY);
        if (Math.Abs(dx) > Eps || Math.Abs(dy) > Eps) SetCollider(ground, dx, dy);
    }

    // Where a solid thing was met: by the way of the body, and in a slanting step by what it came over.
    private void SetCollider(ContactBox col, float dx, float dy)
    {
        if (dy < 0 && (dx == 0 || (ColliderHelper.IsCollideBottom(_collider, col, dx, dy) && !GoesOnAbove(col)))) BottomCollider = col;
        else if (dy > 0 && (dx == 0 || (ColliderHelper.IsCollideTop(_collider, col, dx, dy) && !GoesOnBelow(col)))) TopCollider = col;
        else SetHCollider(col, dx);
    }

    private void SetHCollider(ContactBox col, float dx)
    {
        if (dx < 0) LeftCollider = col;
        else RightCollider = col;
    }

    // Whether the feet were over it before the step: ground that comes from the side, or comes back, lifts nobody.
    private bool WasAbove(ContactBox platform, float dy) =>
        _collider.Bottom() - dy >= platform.Top() - Math.Max(0, platform.Node.Get<IMoveable>()?.DeltaY ?? 0) - StepHeight;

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

    // To the end past which it reaches, else to the nearer one.
    private void NudgeAside(ContactBox ceiling)
    {
        const float padding = Measures.CollisionPadding;
        Bounds own = _collider.Edges(), piece = ceiling.Edges();
        var x = _owner.Node.Position.X;
        var toLeft = own.Left < piece.Left || (own.Right <= piece.Right && x - piece.Left < piece.Right - x);
        var shift = toLeft ? piece.Left - own.Right - padding : piece.Right - own.Left + padding;
        _owner.Node.Position += new Vector3(shift, 0, 0);
        if (toLeft) _rightCollider = ceiling; // or he would walk back into it before the contact ends
        else _leftCollider = ceiling;

        if (_bottomCollider is not { } floor || (_collider.Right() >= floor.Left() && _collider.Left() <= floor.Right())) return;
        _bottomCollider = null;
        OnOutOfPlatform?.Invoke(floor);
    }
}
