/*
 * Collects the hashes by reflection, so a public field added to either class is checked too; it
 * must be an int, or the cast fails.
 */
namespace WildFive.Tests;

public class NameTests
{
    [Fact]
    public void No_two_names_of_clips_share_a_hash()
    {
        var hashes = new[] { typeof(HashDictionary), typeof(TriggerHelper) }.SelectMany(t => t.GetFields()).Select(f => (int)f.GetValue(null)!).ToList();
        Assert.Equal(hashes.Count, hashes.Distinct().Count());
        Assert.Equal(Names.Hash("hold_jump_end"), TriggerHelper.HoldJumpEnd);
        Assert.Equal(Names.Hash("Endtime"), HashDictionary.EndTime);
    }
}
