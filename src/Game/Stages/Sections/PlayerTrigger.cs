/*
 * Runs a reaction when the hero touches the node's box, then destroys the node. Touched checks who
 * came, lets React do what the trigger type asks, and invokes EnterCallback whatever React
 * returned. React's result decides whether the trigger is spent. Other code either adds the
 * component to a node and sets the callback, or calls Create for a zone on a node of its own.
 */
namespace WildFive;

/// <summary>An invisible zone that reacts once, to the living hero.</summary>
public sealed class PlayerTrigger : Component
{
    private bool _isUsedUp;

    public TriggerType TriggerType { get; init; } = TriggerType.None;
    public Box Box { get; init; } = new();
    public Callback<ContactBox>? EnterCallback { get; set; }

    /// <summary>Beside a node, so that it does not move with it.</summary>
    public static PlayerTrigger Create(Node owner, Box box, Callback callback)
    {
        var trigger = new PlayerTrigger { Box = box, EnterCallback = _ => callback() };
        var node = new Node($"{owner.Name}-PlayerTrigger") { trigger };
        node.Attach(owner.Parent);
        node.Position = owner.Position;
        return trigger;
    }

    protected override void Created()
    {
        // Holds the items back until React spawns them.
        if (TriggerType == TriggerType.SecretItem && Node.Get<ShapedItemSpawner>() is { } items) items.AutoSpawn = false;
    }

    protected override void Started() => Node.SetBox(Box);

    protected override void Touched(ContactBox other)
    {
        // With type None and no callback yet, the touch is ignored and the trigger is not spent,
        // so Touching can still deliver it once a callback is set.
        if (_isUsedUp || !other.IsPlayerAndCanTrigger() || (TriggerType == TriggerType.None && EnterCallback == null)) return;
        _isUsedUp = React();
        EnterCallback?.Invoke(other);
        if (_isUsedUp) Node.Destroy();
    }

    // He may have been here before anybody listened.
    protected override void Touching(ContactBox other)
    {
        if (TriggerType == TriggerType.None) Touched(other);
    }

    protected override void ShowShapes() => Box.DrawGizmos(Node, TriggerType switch
    {
        TriggerType.SecretArea => MyColor.SecretArea,
        TriggerType.SecretItem => MyColor.SecretItem,
        TriggerType.Fight => MyColor.Fight,
        _ => MyColor.Start,
    }, thickness: 0.1f);

    private bool React()
    {
        switch (TriggerType)
        {
            case TriggerType.DisableControl:
                MainGameUI.Instance?.SetShowControlButtons(false);
                break;
            case TriggerType.EnableControl:
                // Buttons that already show leave the trigger in place for a later touch; without
                // a MainGameUI it is spent.
                if (MainGameUI.Instance?.ShowingControlButtons == true) return false;
                MainGameUI.Instance?.SetShowControlButtons(true);
                break;
            case TriggerType.SecretArea:
                TextManager.ShowHighlight(HighlightText.SecretArea);
                MissionManager.OnDiscover(DiscoveryTarget.SecretArea);
                break;
            case TriggerType.Fight:
                TextManager.ShowHighlight(HighlightText.Fight);
                break;
            case TriggerType.SecretItem:
                var items = Node.Get<ShapedItemSpawner>();
                items?.Spawn();
                // Without a spawner the hit is reported at the node's own position.
                MainGame.OnHitSecretItem(items?.GetCenterPosition() ?? Node.Position);
                break;
        }
        return true;
    }
}
