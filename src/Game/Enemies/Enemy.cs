namespace WildFive;

/// <summary>Whatever fights the hero.</summary>
public class Enemy : Entity
{
    public override ObjectType Type => ObjectType.Enemy;

    /// <summary>Whether it lets the hero pass through it now.</summary>
    public virtual bool EnableToOverlap(Player player) => false;
}
