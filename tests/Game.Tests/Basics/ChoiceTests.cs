/*
 * Checks the helpers that choose at random: a shuffled bag, weighted draws and forced decisions.
 * Draws are repeated often enough to show the rule, or made from a state that leaves one outcome.
 */
namespace WildFive.Tests;

public class ChoiceTests
{
    [Fact]
    public void A_shuffled_bag_gives_everything_once_and_nothing_twice_in_a_row()
    {
        var bag = new RandomHelper(3);
        // The -1 matches no choice, so the first pass has nothing to avoid.
        for (int pass = 0, last = -1; pass < 200; pass++)
        {
            int[] taken = [bag.GetStep(), bag.GetStep(), bag.GetStep()];
            Assert.NotEqual(last, taken[0]);
            Assert.Equal([0, 1, 2], taken.Order());
            last = taken[2];
        }
    }

    [Fact]
    public void A_choice_can_be_called_back_or_skipped()
    {
        // The first number is how many are taken, the rest the order. Calling back 0 puts it at
        // index 1 and lowers the count to 1, so it comes next.
        var bag = RandomHelper.Deserialize("2,0,1,2");
        bag.SetNextChoice(0);
        Assert.Equal("1,1,0,2", bag.Serialize());

        bag = RandomHelper.Deserialize("0,0,1,2");
        bag.SkipChoice(2);
        // The skipped 2 moves among the taken ones, while 0 and 1 keep their order.
        Assert.Equal("1,2,0,1", bag.Serialize());
        Assert.Equal("{2, <b>0</b>, 1}", bag.ToString());
    }

    [Fact]
    public void Only_weights_above_zero_are_drawn()
    {
        var choices = new WeightedRandomHelper(3);
        choices.SetWeight(0, 1);
        choices.SetWeight(1, 5);
        choices.SetWeight(2, 3);
        choices.SetChoiceEnabled(1, false);
        Assert.Equal([0, 2], Enumerable.Range(0, 500).Select(_ => choices.Get()).Distinct().Order());
        choices.SetChoiceEnabled(1, true);
        // Switching a choice off hides its weight from the draw but does not lose it.
        Assert.Equal(5, choices.GetWeight(1));
        Assert.Equal(-1, WeightedRandomHelper.RandomChoice([0, -2]));
    }

    [Fact]
    public void Forced_choices_come_first_the_last_one_before_the_others()
    {
        var decision = new DecisionHelper();
        decision.SetWeight(3, 1);
        decision.Push(4);
        decision.Push(7);
        // Pushed choices come off like a stack; only then is there a draw, which 3 wins as the
        // only one with a weight.
        Assert.Equal([7, 4, 3], new[] { decision.Select(), decision.Select(), decision.Select() });
    }
}
