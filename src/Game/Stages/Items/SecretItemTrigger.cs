namespace WildFive;

/// <summary>An invisible place that gives its items to whoever finds it.</summary>
public sealed class SecretItemTrigger(SpawnItemData item) : TriggerBehaviour
{
    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        if (ItemSpread.SpreadItem(Node.Position, item)) MainGame.OnHitSecretItem(Node.Position);
        Node.Destroy();
    }
}
