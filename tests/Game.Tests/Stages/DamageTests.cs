/*
 * Checks how an Entity answers a blow: which reaction hook it calls, what the damage methods
 * return and how much health is lost. Target writes down each overridden hook as a word, with the
 * direction where the hook has one, and the tests compare the whole list, so a second reaction
 * fails as surely as a missing one. Each test builds its own World, places bodies with Add and
 * runs a frame before the first blow.
 */
namespace WildFive.Tests;

/// <summary>The one rule that every blow goes by.</summary>
public sealed class DamageTests
{
    private const int Health = 10;

    [Theory]
    [InlineData(0, 1, "Left", "stun Left")]            // as strong as his weight: he only staggers
    [InlineData(0, 2, "Left", "fall Left")]
    [InlineData(Health, 2, "Right", "die Right")]
    [InlineData(3, 0, "Right", "stun Right", "smash", "smash")]
    [InlineData(3, 0, "Up", "stun Right")]             // from above: away from the sender
    [InlineData(3, 2, "Down", "fall None")]
    [InlineData(3, 2, "Left", "burn", "burn", "burn")]
    [InlineData(Health, 2, "Left", "burnt", "burn", "burnt")]
    public void A_blow_calls_one_reaction(int damage, int force, string direction, string expected, string how = "", string? heard = null)
    {
        using var world = new World();
        // The target stands at 5 and the sender at 3, so away from the sender is Right: that is
        // what the row with Up expects.
        var (target, sender) = (Add(new Target { Burns = how == "burn" }, 5), Add(new Target(), 3));
        world.Frame();
        var data = DamageData3.Create(sender, damage, force, Enum.Parse<Direction>(direction));
        data.SetSmashDown(how == "smash");
        data.SetBurnTime(how == "burn" ? 1 : -1);
        Assert.True(target.OnDamaged2(data));
        // A sixth value in a row takes the place of the fourth: the smash row must hear smash and
        // nothing else, no stun beside it.
        Assert.Equal([heard ?? expected], target.Heard);
        Assert.Equal(Health - damage, target.Hp);
    }

    [Fact]
    public void Who_refuses_is_hurt_only_by_force_and_the_dead_by_nothing()
    {
        using var world = new World();
        var target = Add(new Target { Refuses = true }, 5);
        world.Frame();
        Assert.False(target.OnDamaged(3, 0, HDirection.Left));
        // Forced damage passes the refusal and takes all 10 health at once; the next forced blow
        // finds him dead, returns false and adds nothing to the list.
        Assert.True(target.OnDamaged2(DamageData3.Create(null, Health, 0, HDirection.Left, isForceDamage: true)));
        Assert.False(target.OnDamaged2(DamageData3.Create(null, 1, 0, HDirection.Left, isForceDamage: true)));
        Assert.Equal(["die Left"], target.Heard);
    }

    private static Target Add(Target body, float x)
    {
        new Node(at: new(x, 0, 0)) { new ContactBox(1, 1), body }.Attach(null);
        return body;
    }

    private sealed class Target : Entity
    {
        public List<string> Heard { get; } = [];
        public bool Burns { private get; init; }
        public bool Refuses { private get; init; }

        public override int ConfigHp => Health;
        public override bool CanBeBurned => Burns;
        public override bool CanBeDamagedBy(DamageData3 data) => !Refuses;

        /// <summary>
        /// Dying alone keeps what Entity does; the other hooks replace it, so they leave nothing
        /// but their word.
        /// </summary>
        public override void OnDie(HDirection direction)
        {
            base.OnDie(direction);
            Heard.Add($"die {direction}");
        }

        protected override void OnStun(HDirection direction) => Heard.Add($"stun {direction}");
        protected override void OnFall(HDirection direction, float downSlideDistance) => Heard.Add($"fall {direction}");
        protected override void OnSmashedDown() => Heard.Add("smash");
        protected override void OnBurned(float burnTime) => Heard.Add("burn");
        protected override void OnBurnedDie() => Heard.Add("burnt");
    }
}
