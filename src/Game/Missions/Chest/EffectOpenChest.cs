/*
 * Plays the opening of a mission chest and hands out what was in it. Construct draws the items,
 * credits them at once and flies the chest in; when the flight ends, ShowItems releases one
 * ItemBonusUI after another. Only after the last one are the displays told, through Show, and is
 * input accepted. GoOn then calls back to whoever opened the chest, hides the overlay and destroys
 * the node.
 */
using System.Numerics;
using Mission2.Chest.Reward;

namespace WildFive;

/// <summary>The chest flies to the middle of the screen and opens, and one thing after the other comes out.</summary>
public sealed class EffectOpenChest(MissionChestRewardConfig config, Node closed, Node opened, Widget parentItemBonus, Node glow, Node hint)
    : Component, IKeyEventListener
{
    private const float _duration = 0.5f, SpawnTime = 0.5f, GlowTurn = -100, NarrowBy = 100, StartSize = 0.3f; // s; degrees a second; units

    private static readonly Vector3 _control = new(-3, 3, 0);

    private OverlayUI? _overlay;
    private RewardItemData[] _items = [];
    private Callback? _onFinishEffect;
    /// <summary>
    /// False until ShowItems is through, so that a tap or key during the flight cannot cut the show
    /// short.
    /// </summary>
    private bool _touchEnable;

    /// <summary>
    /// Call it once, right after copying the template: the node's position at that moment is taken
    /// as the end of the flight. When no reward is drawn the list is empty, and the chest still
    /// opens and can be closed.
    /// </summary>
    public void Construct(Vector3 start, OverlayUI overlay, Callback callback)
    {
        (_overlay, _onFinishEffect, _items) = (overlay, callback, config.GetRandomItems() ?? []);
        foreach (var item in _items) Credit(item); // theirs at once: the show only shows
        var end = Node.Position;
        glow.Active = opened.Active = false;
        Node.Position = start;
        Node.Scale = new(StartSize);
        Node.ScaleTo(1, _duration);
        overlay.OnShow(_duration);
        // Three nested Lerps make a quadratic curve from start to end, bent towards end +
        // _control. Halfway, the chest is at a quarter of start plus three quarters of end,
        // shifted by (-1.5, 1.5, 0).
        Tween.Value(0, 1, _duration, share => Node.Position = Vector3.Lerp(Vector3.Lerp(start, end + _control, share),
            Vector3.Lerp(end + _control, end, share), share)).OwnedBy(Node).OnDone(() =>
        {
            (glow.Active, opened.Active, closed.Active) = (true, true, false);
            Run(ShowItems());
        });
    }

    public void OnUpdateKey()
    {
        if (KeyManager.BackPressed || KeyManager.EnterPressed) GoOn();
    }

    protected override void Created() => KeyManager.AddListener(this);
    protected override void Destroyed() => KeyManager.RemoveListener(this);

    protected override void Frame()
    {
        glow.Angle += GlowTurn * Clock.Delta;
        if (Input.Pointers.Any(static pointer => pointer.WentDown)) GoOn();
    }

    private void GoOn()
    {
        // Both keys and pointers end up here, and are ignored until everything has been shown.
        if (!_touchEnable) return;
        _onFinishEffect?.Invoke();
        _overlay?.OnHide(_duration);
        Node.Destroy();
    }

    private IEnumerable<Wait> ShowItems()
    {
        // Two items get a narrower row, so they stand closer together. With a size of 600, two
        // items use 500 and land at -125 and 125; three use 600 and land at -200, 0 and 200.
        var width = parentItemBonus.Size.X - (_items.Length == 2 ? NarrowBy : 0);
        var slot = width / Math.Max(1, _items.Length);
        for (var i = 0; i < _items.Length; i++)
        {
            EffectFactory.FxOpenChest.Create(Node, Node.Position + Vector3.UnitY);
            Templates.ItemBonusUI.Copy(Node).Get<ItemBonusUI>()!.Construct(_items[i], new(-width / 2 + slot * (i + 0.5f), 0), parentItemBonus);
            // As long as ItemBonusUI.Duration, so each item has landed before the next one starts,
            // and the last before Show runs.
            yield return Wait.Seconds(SpawnTime);
        }
        foreach (var item in _items) Show(item);
        _touchEnable = hint.Active = true;
    }

    /// <summary>
    /// Changes what the player owns, while Show only announces it later. A new reward type needs a
    /// case in both, or it falls through to the boosters.
    /// </summary>
    private static void Credit(RewardItemData item)
    {
        if (item.Count <= 0) return;
        switch (item.Type)
        {
            case RewardItemType.Coin: Manager.CreditCoin(item.Count); break;
            case RewardItemType.Gem: Manager.CreditGem(item.Count); break;
            case RewardItemType.Star: PCInfo.CreditStar(item.Count); break;
            default: GamePrefs.AddTotalBooster(ItemBonusUI.BoosterOf(item.Type), item.Count); break;
        }
    }

    private static void Show(RewardItemData item)
    {
        if (item.Count <= 0) return;
        switch (item.Type)
        {
            case RewardItemType.Coin: Messenger.Broadcast(EventID.AddCoinDirect, item.Count); break;
            case RewardItemType.Gem: Messenger.Broadcast(EventID.AddGemDirect, item.Count); break;
            // Adds zero, because Credit has already put the stars in.
            case RewardItemType.Star: PCInfo.AddStar(0); break;
            default: Messenger.Broadcast(EventID.AddBoosterDirect, item.Count, ItemBonusUI.BoosterOf(item.Type)); break;
        }
    }
}

/// <summary>One thing out of the chest, on its way to its place.</summary>
public sealed class ItemBonusUI(Image icon, Label txtBonus) : Component
{
    public const float Duration = 0.5f; // s

    /// <summary>
    /// Meant for booster types alone: whatever is not damage or shield comes out as Mana, even a
    /// Coin. Callers sort out coins, gems and stars first.
    /// </summary>
    public static Booster BoosterOf(RewardItemType type) => type switch
    {
        RewardItemType.DamageBooster => Booster.Damage,
        RewardItemType.ShieldBooster => Booster.Shield,
        _ => Booster.Mana,
    };

    public void Construct(RewardItemData item, Vector2 place, Node parent)
    {
        icon.ShowWhole(item.Type switch
        {
            RewardItemType.Coin => SpriteFactory.GetCoinPackIcon(item.Count),
            RewardItemType.Gem => SpriteFactory.GetGemPackIcon(item.Count),
            RewardItemType.Star => SpriteFactory.GetStarPackIcon(item.Count),
            _ => SpriteFactory.IconBooster(BoosterOf(item.Type)),
        });
        txtBonus.Text = item.Type.IsBooster() ? $"x{item.Count}" : $"{item.Count}";
        // The place is local to the parent, so the node has to hang there before the move starts.
        Node.Attach(parent);
        Node.Scale = Vector2.Zero;
        Node.ScaleTo(1, Duration).Eased(Eases.OutBack);
        Node.MoveLocalTo(new(place, 0), Duration).Eased(Eases.OutBack);
    }
}
