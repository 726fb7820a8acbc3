using System.Numerics;

namespace WildFive;

// How its states move it, and what they ask about the way.
public sealed partial class Bird
{
    private const float NearEnough = 0.1f;                 // units
    private const float PatientTime = 0.4f, BlindTime = 2; // s

    private float _heldTime; // s in which something solid has kept it from its way

    /// <summary>How near its sides count as touched.</summary>
    public float CollisionPadding { set => _collisionHandler.CollisionPadding = value; }

    public Vector2 BirdPos => Collider.Bounds.Centre;
    public Vector2 PlayerPos => new(Player.CenterPosition.X, Player.CenterPosition.Y);

    /// <summary>The nearest place that the picture can show: farther out nobody could follow it.</summary>
    public Vector2 WithinArea(Vector2 place)
    {
        if (CameraManager.Instance is not { } camera) return place;
        var (half, width, height) = (camera.MainCamera.HalfHeight, Collider.Width(), Collider.Height());
        return Vector2.Clamp(place, new(camera.DeadBoundLeft + width / 2, camera.DeadBoundBottom - half),
            new(camera.DeadBoundRight - width / 2, camera.DeadBoundTop + half - height));
    }

    public void IgnoreOneWay(bool ignore) => _collisionHandler.IgnoreOneWay = ignore;
    public void FlyToCenter() => _hover.Stop();
    public void FlyContinue() => _hover.Continue();

    public override void StopMove() => _moveHelper.Stop();
    public override void HMoveBy(float delta, float speed, HDirection direction, Callback? callback = null) =>
        _moveHelper.HMoveBy(delta, speed, direction, callback);
    public override void JumpDown(Parabola2 parabola, HDirection direction) => _moveHelper.JumpDown(parabola, direction);

    /// <summary>Off what it touches.</summary>
    public void LeaveGround()
    {
        CollisionPadding = Padding;
        _collisionHandler.FixCollision(Padding);
        BombObject.Node.Active = CarryBomb;
    }

    /// <returns>Whether it has been there already.</returns>
    public bool MoveTo(Vector2 target, float speed)
    {
        var way = target - new Vector2(Node.Position.X, Node.Position.Y);
        if (way.Length() < NearEnough) return true;
        way *= speed * Clock.Delta / way.Length();
        _heldTime = Fly(way) < way.Length() / 3 ? _heldTime + Clock.Delta : 0;
        return false;
    }

    /// <summary>Who can't get to the hero tries it again from elsewhere.</summary>
    public void TurnAwayIfHeld()
    {
        if (_heldTime < PatientTime) return;
        _heldTime = 0;
        TurnAway();
    }

    /// <summary>Who finds no way round what is between them sees more of it from there.</summary>
    public void LookFromAbove()
    {
        TurnAway();
        WanderState.Rise();
    }

    /// <summary>The first thing on its way that can't be flown through.</summary>
    public ContactBox? GetBlockPlatform(Vector2 to)
    {
        var count = Contacts.Along(BirdPos, to, Cache.RaycastHits);
        for (var i = 0; i < count; i++)
            if (Cache.RaycastHits[i].Box.Node.Get<ICollidable>() is { } wall && wall.IsCollidableBottom()) return Cache.RaycastHits[i].Box;
        return null;
    }

    private void TurnAway()
    {
        BlindWander(BlindTime);
        ChangeState(WanderState);
    }

    private void UpdateMove()
    {
        if (_moveHelper.Finished) return;
        if (_moveHelper.Update(Clock.Delta)) Fly(new(_moveHelper.DeltaX, _moveHelper.DeltaY));
        _moveHelper.CheckCallback();
    }

    /// <returns>How far it got: its sides must be free, and its area ends somewhere.</returns>
    private float Fly(Vector2 way)
    {
        var delta = new Vector3(way, 0);
        _collisionHandler.FixMovement(ref delta);
        var place = Node.Position.X + delta.X;
        if ((WithinArea(new(place, Node.Position.Y)).X - place) * delta.X < 0) delta.X = 0;
        Translate(delta.X, delta.Y);
        return delta.Length();
    }
}
