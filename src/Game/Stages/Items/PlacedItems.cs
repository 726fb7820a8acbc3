namespace WildFive;

/// <summary>A pickup that lies where it was put, without a pool. <see cref="ItemObject"/> is what stages use.</summary>
public abstract class Item : Component, ICollectable
{
    /// <summary>Worth as much as the smallest item of its kind, whatever was set.</summary>
    public bool IsChangeLevel { get; init; } = true;
    public int Value { get; set; }
    public virtual ItemType Type => ItemType.None;

    public bool Collect()
    {
        OnCollected();
        return true;
    }

    protected virtual void OnStart()
    {
        if (IsChangeLevel && ItemConfig.Instance.GetItemData(Type, 1) is { } data) Value = data.Value;
    }

    protected virtual void OnCollected() => Node.Destroy();

    protected override void Started() => OnStart();
}

public sealed class Hp : Item
{
    public override ItemType Type => ItemType.Hp;
}

public sealed class Mana : Item
{
    public override ItemType Type => ItemType.Mana;
}

/// <summary>Health that was won or lost: rises, fades on the upper half of its way, and is gone.</summary>
public sealed class FloatHP : Component
{
    public void Construct(int hp, float height, float time)
    {
        var view = new SpriteView(SpriteFactory.GetHP(hp));
        Node.Add(view);
        new Timeline().OwnedBy(Node).Then(Node.MoveYTo(Node.Position.Y + height, time)).OnDone(Node.Destroy);
        new Timeline().OwnedBy(Node).Rest(time / 2).Then(view.FadeTo(0, time / 2));
    }
}
