namespace WildFive;

/// <summary>The hero.</summary>
public class Player : Entity
{
    public override ObjectType Type => ObjectType.Player;
    public override bool IsPlayer => true;
    public virtual bool Died => false;
}
