namespace WildFive;

/// <summary>The rows in which numbers of heroes and skills are shown.</summary>
public enum ShopInspectorStatsType
{
    HP, Mana, Damage, Critical, GunDamage, Ammo, Combo, Auto, Piercing, Lock, DoubleJump, Rocket, Run, Shield, ManaSteal,
}

public sealed record ShopInspectorStatsData(Template Icon, string Title)
{
    private const float IconSize = 70;

    public ShopInspectorStatsData(Sprite icon, string title)
        : this(new Template(() => new Widget("Icon", size: new(IconSize, IconSize)) { new Image(icon) { TakesHits = false } }), title) { }
}
