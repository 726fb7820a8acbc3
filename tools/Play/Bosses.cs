using System.Numerics;

namespace WildFive.Play;

// What he has learned about the bosses: when each can be hurt, and how far away he is safe.
public sealed partial class Mind
{
    private const float ChargeTime = 0.35f; // s before it comes that he jumps over a charge

    private const float PillarsWidth = 4; // units to either side of where he stood when the floor began to tremble

    private float _warned; // where that was

    private static bool IsOpen(Foe boss, Vector2 place) => boss.Kind switch
    {
        EnemyType.Rhino or EnemyType.RhinoKnight => boss.Clip == "Stun",
        EnemyType.Gorilla => boss.Clip is "Hit" or "Stand" or "Stand2" or "Summon" or "GetBoomerang",
        EnemyType.Cat => boss.Box.Bottom < place.Y + 1.2f,
        _ => boss.Clip is not ("MoveForward" or "PhaseTransition"),
    };

    private static float SafeDistance(Foe boss) => boss.Kind switch
    {
        EnemyType.Rhino or EnemyType.RhinoKnight => 7,
        EnemyType.Gorilla => 4.5f,
        _ => 2.5f,
    };

    private bool IsLeftAlone(Foe foe) => person.Watches && foe.Kind.IsBoss() && !IsOpen(foe, Place);

    // False when there is nothing to wait for.
    private bool WatchBoss()
    {
        foreach (var foe in Seen.Foes)
        {
            if (!IsLeftAlone(foe)) continue;
            if (foe.Clip == "CrawlAttack" && WillMeet(foe.Box, foe.Speed, ChargeTime)) Jump(new(Place - new Vector2(3 * Math.Sign(foe.Speed.X), 0), true, 0, false));
            else if (!Strike()) Follow(_ways.Find(Seen, Place, place => Math.Min(SafeDistance(foe), Math.Abs(place.X - foe.Box.Centre.X)) - DangerAt(place), SafeDistance(foe), out _));
            Thought = $"watches {foe.Kind} {foe.Clip}";
            return true;
        }
        return false;
    }

    // His shot flies to where one stands: he leaps over him. Pillars come where the floor trembles.
    private bool DodgeWizard(Foe wizard)
    {
        if (wizard.Clip != "PreSummon") _warned = Place.X;
        var way = Place.X - PlaceOf(wizard).X;
        if (wizard.Clip == "PreSummon") Follow(_ways.Find(Seen, Place, place => Math.Min(PillarsWidth, Math.Abs(place.X - _warned)), PillarsWidth, out _));
        else if (wizard.Clip == "Phase1Attack" && Math.Abs(way) < 2.5f) Jump(new(PlaceOf(wizard) - new Vector2(2.2f * Math.Sign(way), 0), true, 0, false));
        else return false;
        return true;
    }
}
