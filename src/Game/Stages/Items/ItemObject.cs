using System.Numerics;

namespace WildFive;

/// <summary>What the hero can pick up.</summary>
public interface ICollectable
{
    /// <returns>Whether it was taken.</returns>
    bool Collect();
}

/// <summary>A pickup. A dropped one bounces, can be taken after a moment, and vanishes some time later; a placed one stays. They are used again.</summary>
public sealed partial class ItemObject(ItemType itemType, int level) : Component, ICollectable, IPoolListener, ICollisionListener, IPlayerSkillListener
{
    private const float BlinkTime = 7f / 9, MinExtraLifeTime = 0, MaxExtraLifeTime = 1; // s
    private const float Stopped = -1;

    private readonly PhysicsMovement3 _physicsMovement = new();
    private CollisionHandler3 _collisionHandler = null!; // these are set when created
    private ShadowComponent2 _shadowComponent = null!;
    private AnimationItem? _animation;
    private float _timeCount = Stopped, _lifeTime = Stopped; // s
    private bool _showingNotification;

    public enum ItemState { Idle, Blink, Disappeared, Collected }

    public ItemType ItemType => itemType;
    public int Level => level;
    public ItemState State { get; private set; }

    // A template may give its items a worth and a life of their own; less than 0 for those of their kind.
    public int OwnValue { private get; init; } = -1;
    public float OwnLifeTime { private get; init; } = -1; // s

    public int Value => OwnValue >= 0 ? OwnValue : Data.Value;
    public bool IsReady { get; private set; } = true;
    public ContactBox Collider { get; private set; } = null!; // set when created

    /// <summary>Set by a hero who stands on it too early.</summary>
    public Callback? OnReady { get; set; }

    private ItemData Data => ItemConfig.Instance.GetItemData(itemType, level)!;

    /// <summary>Less than 0 for kinds that vanish without a warning.</summary>
    public static float GetBlinkTime(ItemType type) => type.HasAnimation() ? BlinkTime : Stopped;

    /// <summary>Drops it.</summary>
    /// <param name="startForce">Its first speed.</param>
    public void Init(Vector3 spawnPos, Vector3 startForce)
    {
        (_timeCount, State, IsReady) = (0, ItemState.Idle, false);
        _lifeTime = (OwnLifeTime >= 0 ? OwnLifeTime : Data.LifeTime) + MinExtraLifeTime.RandomTo(MaxExtraLifeTime);
        Node.Position = spawnPos;
        _animation?.Construct(itemType, level, -1);
        _collisionHandler.Reset();
        _collisionHandler.Enabled = _collisionHandler.CanMove = true;
        _physicsMovement.Reset();
        _physicsMovement.InitVelocity(startForce);
        _shadowComponent.InitShadow();
    }

    /// <summary>Puts it down for as long as the stage lasts.</summary>
    public void PutItemInScene(Vector3 pos)
    {
        Node.Position = pos;
        _animation?.Construct(itemType, level, 0);
        _physicsMovement.Enabled = _collisionHandler.CanMove = false;
        _collisionHandler.Enabled = true;
        (State, _timeCount) = (ItemState.Idle, Stopped);
        _shadowComponent.InitShadow();
    }

    /// <param name="frame">So that neighbours do not turn in step.</param>
    public void ShowFrame(int frame)
    {
        if (_animation != null) _animation.CurrentFrame = frame;
    }

    public bool Collect()
    {
        if (State == ItemState.Collected || (_timeCount > 0 && _timeCount < ItemConfig.Instance.ReadyTime)) return false;
        Rest();
        OnCollected();
        return true;
    }

    /// <summary>A note over it, one at a time.</summary>
    public void ShowNotification(NotificationText text)
    {
        if (_showingNotification) return;
        _showingNotification = true;
        TextManager.ShowNotification(text, Node.Position, _ => _showingNotification = false);
    }

    /// <summary>For authors: a box as large as its picture, standing on the node.</summary>
    public void FixItem()
    {
        if (Node.Below<SpriteView>(inactive: true) is { } view) Collider.Set(view.Size.X, view.Size.Y, 0, view.Size.Y / 2);
    }

    public void OnReset() { }
    public void OnPlayerSkillStart() { }

    /// <summary>Mana that the hero stood on during his skill.</summary>
    public void OnPlayerSkillFinished()
    {
        if (itemType == ItemType.Mana && IsReady && MainGame.MainPlayer is { } hero && hero.IsOverlap(Collider)) hero.OnHitItem(this);
    }

    protected override void Created()
    {
        var config = ItemConfig.Instance;
        Collider = Node.Get<ContactBox>()!;
        _animation = Node.Below<ClipPlayer>() == null ? Node.Below<AnimationItem>() : null;
        _collisionHandler = new(Collider) { CollisionListener = this, Floats = true };
        (_physicsMovement.BounceMagnitude, _physicsMovement.AirDrag, _physicsMovement.GroundDrag, _physicsMovement.GravityScale) =
            (config.BounceMagnitude, config.AirDrag, config.GroundDrag, config.GravityScale);
        _physicsMovement.OnGrounded += () => _physicsMovement.Enabled = _collisionHandler.CanMove = false;
        _shadowComponent = new(Node, 1);
    }

    protected override void Frame()
    {
        if (State > ItemState.Blink || _timeCount < 0 || _lifeTime < 0) return;
        _timeCount += Clock.Delta;
        if (!IsReady && _timeCount >= ItemConfig.Instance.ReadyTime) BeReady();
        if (State > ItemState.Blink) return;
        var blinkTime = GetBlinkTime(itemType);
        if (State == ItemState.Idle && blinkTime > 0 && _lifeTime - _timeCount <= blinkTime) OnBlink();
        else if (_timeCount >= _lifeTime) OnDisappear();
    }

    private void BeReady()
    {
        OnReady?.Invoke();
        OnReady = null;
        IsReady = true;
        if (State != ItemState.Collected) MainGame.MainPlayer?.OnItemReady(this);
    }

    private void OnBlink()
    {
        State = ItemState.Blink;
        _animation?.Blink();
    }

    private void OnDisappear()
    {
        State = ItemState.Disappeared;
        ItemManager.ReturnItem(this);
    }

    private void OnCollected()
    {
        if (itemType == ItemType.Coin) FloatSprite.Create(SpriteFactory.CoinFloatNumber(level), Node.Position);
        if (itemType == ItemType.Gem) FloatSprite.Create(Art.PlusGem, Node.Position);
        State = ItemState.Collected;
        SoundManager.PlaySound(SoundID.CoinCollect);
        Node.TranslateY((-0.1f).RandomTo(0.2f));
        EffectManager.PlayEffect2(EffectFactory.GetItemEffect(itemType), Node.Position);
        if (MainGame.MainPlayer is { } hero) EffectFactory.GetItemEffectChild(itemType)?.Create(hero.Node, hero.Node.Position);
        ItemManager.ReturnItem(this);
        Messenger.Broadcast(EventID.ItemCollected, this);
    }

    // Touches nothing and does not move.
    private void Rest()
    {
        _collisionHandler.Enabled = _physicsMovement.Enabled = false;
    }
}
