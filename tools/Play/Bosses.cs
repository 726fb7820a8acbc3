namespace WildFive.Play;

// What he has learned about each boss.
public sealed partial class Mind
{
    private bool FightBoss()
    {
        foreach (var foe in Seen.Foes)
            if (foe.Kind.IsBoss()) return person.Watches && Watch(foe);
        return false;
    }

    private bool Watch(Foe boss) => false;
}
