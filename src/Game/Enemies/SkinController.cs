namespace WildFive;

/// <summary>Dresses an enemy once, and then goes.</summary>
public sealed class SkinController : Component
{
    public void SetSkin(Sprite skin) => Node.Below<RigView>(inactive: true)!.Drawing = skin;
}
