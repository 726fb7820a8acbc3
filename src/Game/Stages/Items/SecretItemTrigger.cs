using System.Numerics;

namespace WildFive;

/// <summary>An invisible place that gives its items to whoever finds it.</summary>
public sealed class SecretItemTrigger(SpawnItemData item) : TriggerBehaviour
{
    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        var middle = Node.Position + new Vector3(Box.Offset, 0);
        if (ItemSpread.SpreadItem(middle, item)) MainGame.OnHitSecretItem(middle);
        Node.Destroy();
    }
}
