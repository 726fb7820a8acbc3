namespace WildFive;

public static partial class Templates
{
    private const int Hurl = 12; // knocks the hero down

    public static readonly Template IceWizard = new(static () => new Node("IceWizard", Constants.Enemy, Layers.Enemy)
    {
        new ContactBox(1.3f, 2.5f, 0, 1.3f), new IceWizard(IceWizardConfig.Values), new SortGroup(SortLayers.Character),
        new Node("Rig") { new RigView(Art.IceWizard) { SortLayer = SortLayers.Character }, new ClipPlayer() },
    });

    internal static readonly Template IceWizardShield = new(static () => new Node("Shield")
    {
        new RigView(Art.IceShield) { SortLayer = SortLayers.Character, Order = 10 },
        new ClipPlayer(),
        new IceWizardShield(),
    });

    internal static readonly Template IceWizardBullet = new(static () => new Node("IceBullet", layer: Layers.EnemyBullet, at: EffectFactory.WizardMuzzle)
    {
        new ContactBox(0.35f, 0.35f),
        new IceWizardBullet(),
        new Node("Picture") { new RigView(Art.IceBullet) { SortLayer = SortLayers.Character, Order = 5 }, new ClipPlayer { First = "ice-bullet" } },
    });

    internal static readonly Template IceWizardPillar = new(static () =>
    {
        var hit = new Node("Hit", layer: Layers.EnemyBullet) { new ContactBox(0.8f, 2.2f, 0, -1.2f), new TriggerHandler() };
        return new Node("IcePillar")
        {
            new IceWizardPillar(hit, EffectFactory.PillarBegin, EffectFactory.PillarAppear), hit,
            new Node("Rig") { new RigView(Art.IcePillar) { SortLayer = SortLayers.Character, Order = -2 }, new ClipPlayer { First = "Wait" } },
        };
    });

    /// <summary>Whoever stands near him when a phase ends is hurled away.</summary>
    internal static readonly Template IceWizardWave = new(static () => new Node("Wave", at: new(0, 1.3f, 0))
    {
        new ContactBox(5, 4),
        new EnemyStaticBullet { Damage = 7, Force = Hurl, CollisionEffect = EffectFactory.WizardBulletHit },
    });

    /// <summary>
    /// The sea in his hall. It still has to be told its size. He comes up in the midst of it; it covers platforms, and ground of layer 1 covers
    /// it.
    /// </summary>
    internal static Node HallWater() =>
        Pool(Art.ArenaWaterBody, Art.ArenaWaterBack, Art.ArenaWaterFront, "#9FD8F6", "#1E4C8E", -1, SortingOrders.PlatformTop + 1);
}
