/*
 * Carries the hero through one step. OnFixedUpdate clears the step's flags, moves him, and keeps
 * the height of his fall and his immortal time. Touched and Parted sort contacts by kind for the
 * collision helper, his state or an item; the helper reports landings and lost ground through the
 * callbacks that OnStart sets. OnLateFixedUpdate runs the helper before the buttons and the state,
 * so that those act on settled ground.
 */
using System.Numerics;
using WildFive.HeroStates;

namespace WildFive;

// What happens in each step: moving, contacts, landing and leaving.
public partial class Player
{
    private const float SoftLanding = 0.1f; // of a fall that nobody hears

    private PlayerFlag _flags;
    private float _airMaxY; // the highest point since he left the ground
    private Vector3 _lastGroundPos;
    private HDirection _lastGroundDirection = HDirection.Right;

    /// <summary>While his state hears of a landing.</summary>
    public bool Landing { get; set; }

    public override void OnFixedUpdate()
    {
        base.OnFixedUpdate();
        _flags = 0;
        MoveOn(_moveHelper, _collisionHelper);
        if (!CheckPosition()) return;
        FixStandOnMovingPlatform();
        // On the ground the old peak is dropped. A jump from 0 to 3 onto a top at 1 leaves 3 here,
        // a fall of 2 for OnLandingPlatform.
        _airMaxY = IsGround ? Node.Position.Y : Math.Max(_airMaxY, Node.Position.Y);
        GunController.Update();
        if (_immortalTime <= 0) return;
        _immortalTime -= Clock.Delta;
        // The countdown can end below zero, while Fallable asks for exactly 0; SetImmortal is
        // called once, in the step that crosses it.
        if (_immortalTime <= 0) SetImmortal(0);
    }

    public override void OnLateFixedUpdate()
    {
        _collisionHelper.OnUpdate();
        UpdateController();
        _agent.OnUpdate();
        MainGame.KeepInside(this);
        base.OnLateFixedUpdate();
    }

    public override void ChangePlatform(ContactBox platform)
    {
        base.ChangePlatform(platform);
        _collisionHelper.SetBottom(platform);
    }

    /// <summary>Tells who waits for it that he has landed, once.</summary>
    public void BroadcastLanding()
    {
        if (!Landing) return;
        // Cleared first, so a listener that comes back here during the broadcast sends nothing
        // more.
        Landing = false;
        Messenger.Broadcast(EventID.PlayerLanding, this);
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsPlatform()) EnterPlatform(other);
        else if (other.IsBlock())
        {
            if (other.Stops(DeltaX)) _collisionHelper.OnTriggerEnterBlock(other);
        }
        else if (other.IsEnemy())
        {
            _collisionHelper.OnTriggerEnterEnemy(other);
            _agent.OnEnterEnemy(other);
        }
        else if (other.IsItem()) OnEnterItem(other);
        else if (other.IsObstacle()) _agent.OnEnterObstacle(other);
        else _collisionHelper.OnTriggerEnter(other);
    }

    protected override void Parted(ContactBox other)
    {
        if (other == Platform) DetachPlatform();
        else if (other.IsEnemy()) _agent.OnExitEnemy(other);
        else if (other.IsItem() && other.Node.Get<ItemObject>() is { } item) item.OnReady = null;
        // Told of each parting, whatever its kind, even of items, which Touched does not pass on
        // to it.
        _collisionHelper.OnTriggerExit(other);
    }

    private void EnterPlatform(ContactBox platform)
    {
        if (platform == Platform)
        {
            SaveGroundInfo();
            _collisionHelper.SetBottom(platform);
        }
        else if (IsTakenOver(platform)) ChangePlatform(platform);
        else _collisionHelper.OnTriggerEnterPlatform(platform);
    }

    private void OnLandingPlatform(ContactBox platform)
    {
        if (_flags.Contains(PlayerFlag.IgnoreLandingPlatform)) return;
        if (Math.Abs(_airMaxY - platform.Top()) > SoftLanding)
        {
            SoundManager.PlaySound(SoundID.PlayerLanding);
            EffectManager.PlayLandingEffect(Node);
        }
        AttachPlatform(platform);
        // A stunned hero gets his platform, but neither saves the place nor tells his state.
        if (Stunning) return;
        if (!Died || !IsOnObstacle()) SaveGroundInfo();
        // True only while the state answers: if BroadcastLanding isn't called within OnLanding, no
        // message goes out.
        Landing = true;
        _agent.OnLanding();
        Landing = false;
    }

    private void OnForwardPlatform(ContactBox platform)
    {
        AttachPlatform(platform);
        Messenger.Broadcast(EventID.PlayerForwardPlatform, this);
    }

    private void LeavePlatform(Callback tellState)
    {
        // Detached first, since StaysInside may attach another platform; only when it finds
        // nothing does the state hear of the loss.
        DetachPlatform();
        if (!StaysInside()) tellState();
    }

    // He can have sunk into the next piece of ground, or into an obstacle.
    private bool StaysInside()
    {
        var (_, bottom, _, top) = Collider.Edges();
        var x = Node.Position.X;
        var count = Contacts.Along(new(x, bottom), new(x, top), Cache.RaycastHits);
        for (var i = 0; i < count; i++)
        {
            // The first fitting hit decides. With his feet at 2, a platform whose bottom is at 1.5
            // takes him; one at 2.3 is overhead and skipped.
            var box = Cache.RaycastHits[i].Box;
            if (box.IsObstacle()) _agent.OnEnterObstacle(box);
            else if (box.IsPlatform() && box.Bottom() < bottom) ChangePlatform(box);
            else continue;
            return true;
        }
        return false;
    }

    private bool IsOnObstacle()
    {
        var place = new Vector2(Node.Position.X, Node.Position.Y);
        var count = Contacts.Along(place - new Vector2(0, 0.1f), place + new Vector2(0, Configs.TileHeight), Cache.RaycastHits);
        for (var i = 0; i < count; i++)
            if (Cache.RaycastHits[i].Box.Node.Get<ObstacleBehaviour>() != null) return true;
        return false;
    }

    // Where he comes back to life: wholly on ground that stays.
    private void SaveGroundInfo()
    {
        if (Platform is not { } platform || !platform.IsStatic()) return;
        var margin = Configs.CollisionEps + Collider.Width() / 2;
        var (left, right, place) = (platform.Left() + margin, platform.Right() - margin, Node.Position);
        // On a platform from 0 to 10, a hero of width 1 at 9.9 is put back to 9.5 less
        // CollisionEps.
        _lastGroundPos = place with { X = place.X < left ? left : place.X > right ? right : place.X };
        _lastGroundDirection = Direction;
    }
}
