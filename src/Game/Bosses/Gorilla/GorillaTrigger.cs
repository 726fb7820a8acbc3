namespace WildFive;

/// <summary>Begins the fight with the gorilla or the cat when the hero walks in.</summary>
public sealed class GorillaTrigger : Component
{
    protected override void Touched(ContactBox other) => Begin(other);

    // Who runs is here before the wave that brings the boss.
    protected override void Touching(ContactBox other) => Begin(other);

    private void Begin(ContactBox other)
    {
        if (!other.IsPlayer() || MainGame.Boss is not { } boss) return;
        MainGame.MainPlayer!.ForceStand();
        if (boss.Node.Get<Gorilla>() is { } gorilla) gorilla.AppearActing();
        else boss.Node.Get<Cat>()?.StartBoss();
        Node.DestroyNow(); // it must not hear him again with the next step
    }
}
