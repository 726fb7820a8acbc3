namespace WildFive.Play;

/// <summary>What sort of player sits at the keys.</summary>
/// <param name="Looks">How many looks ago he saw what he acts on; he looks eight times a second.</param>
/// <param name="Unsteady">s by which he hits a key early or late.</param>
/// <param name="Wrong">The share of keys that he misses.</param>
/// <param name="Watches">Waits for the moments in which a boss can be hurt, instead of hammering at him.</param>
/// <param name="Skilled">Buys what he can pay.</param>
public sealed record Person(int Looks, float Unsteady, float Wrong, bool Watches = true, bool Skilled = true)
{
    public static Person Steady { get; } = new(Looks: 2, Unsteady: 0.03f, Wrong: 1 / 70f);
    public static Person Casual { get; } = new(Looks: 3, Unsteady: 0.04f, Wrong: 1 / 40f);
    public static Person Newcomer { get; } = new(Looks: 4, Unsteady: 0.05f, Wrong: 1 / 20f, Watches: false, Skilled: false);
    public static Person Hammer { get; } = Steady with { Watches = false };

    public static Person Of(string name) => name switch
    {
        "casual" => Casual,
        "newcomer" => Newcomer,
        "hammer" => Hammer,
        "steady" => Steady,
        _ => throw new ArgumentException($"Nobody is called '{name}': there are steady, casual, newcomer and hammer."),
    };
}
