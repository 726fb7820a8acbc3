using System.Numerics;

namespace WildFive;

// How it flies and bounces, and how it goes to its counter when the stage is over.
public sealed partial class ItemObject
{
    private const float MoveSpeed = 20; // units per second

    public void OnEnterTop(ContactBox? col) => _physicsMovement.OnEnterTop(col);
    public void OnEnterRight(ContactBox? col) => _physicsMovement.OnEnterRight(col);
    public void OnEnterLeft(ContactBox? col) => _physicsMovement.OnEnterLeft(col);
    public void OnExitTop(ContactBox? col) => _physicsMovement.OnExitTop(col);
    public void OnExitRight(ContactBox? col) => _physicsMovement.OnExitRight(col);
    public void OnExitLeft(ContactBox? col) => _physicsMovement.OnExitLeft(col);

    public void OnEnterBottom(ContactBox? col)
    {
        _physicsMovement.OnEnterBottom(col);
        _shadowComponent.OnEnterBottom(col);
    }

    /// <summary>What sinks away under it lets it fall. What only crumbles comes back to it.</summary>
    public void OnExitBottom(ContactBox? col)
    {
        _physicsMovement.OnExitBottom(col);
        if (Collider.Enabled && col is { Enabled: true, Node.ActiveInTree: true }) _physicsMovement.Enabled = _collisionHandler.CanMove = true;
    }

    /// <summary>Does not age any more.</summary>
    public void HoldItemEndGame() => (State, _timeCount) = (ItemState.Idle, Stopped);

    /// <summary>A coin flies to its counter, which then shows it; it has been credited already.</summary>
    public void CollectEndGame()
    {
        if (MainGameUI.Instance?.CoinBar is not { } bar) return;
        Rest();
        State = ItemState.Collected;
        Draw(SortLayers.UI);
        var end = bar.AddResourcePos;
        PlusEffectUI.FlyWorldObjToUI(Node, new(end.X, end.Y, 0), Node.Position.GetDistance(end) / MoveSpeed, () =>
        {
            Draw(SortLayers.Character);
            ItemManager.ReturnItem(this);
            bar.AddDirect(Value);
        });
    }

    /// <summary>Straight to a place that may move on the way, over everything else.</summary>
    public void MoveToBar(Node target, Callback? callback)
    {
        Rest();
        _shadowComponent.SetShow(false);
        Draw(SortLayers.UI);
        var (start, goal) = (Node.Position, target.Position);
        Node.Lerp(0, 1, Node.Position.GetDistance(goal) / MoveSpeed,
            share => Node.Position = Vector3.Lerp(start, goal, share) + (target.Position - goal), onComplete: () =>
        {
            _shadowComponent.SetShow(true);
            Draw(SortLayers.Character);
            callback?.Invoke();
        });
    }

    protected override void Step()
    {
        _physicsMovement.Update(Clock.Delta);
        if (_physicsMovement.Enabled)
        {
            var way = _physicsMovement.CurrentVelocity * Clock.Delta;
            _collisionHandler.FixMovement(ref way);
            Node.Position += way;
        }
        _shadowComponent.Place();
    }

    protected override void AfterFrame()
    {
        _collisionHandler.LateUpdate();
        _shadowComponent.Update();
    }

    protected override void Touched(ContactBox other)
    {
        if (other.IsBlock()) TurnBack(other);
        else _collisionHandler.OnTriggerEnter(other);
    }

    protected override void Parted(ContactBox other) => _collisionHandler.OnTriggerExit(other);

    // Beyond the closed end of an area the hero could not take it; from there it may come in.
    private void TurnBack(ContactBox end)
    {
        if (MainGame.MainPlayer is not { } hero) return;
        if (end.Bounds.Centre.X < hero.Node.Position.X) _physicsMovement.OnEnterLeft(end);
        else _physicsMovement.OnEnterRight(end);
    }

    private void Draw(string layer)
    {
        foreach (var view in Node.AllBelow<View>(inactive: true)) view.SortLayer = layer;
    }
}
