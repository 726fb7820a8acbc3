/*
 * Checks how the factories choose a picture, template or effect for a number, a value, a type or a
 * shape. Most cases compare two lookups with each other instead of naming the expected asset, so
 * the art can change without breaking them.
 */
namespace WildFive.Tests;

public sealed class CatalogueTests : IDisposable
{
    private readonly World _world = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_number_past_either_end_takes_the_last_entry_there_is()
    {
        // Numbers outside the range are drawn to its nearer end: 0 gives the template of zone 1,
        // and 9 that of zone 5.
        Assert.Equal(TemplateFactory.GetZoneTemplate(1), TemplateFactory.GetZoneTemplate(0));
        Assert.Equal(TemplateFactory.GetZoneTemplate(5), TemplateFactory.GetZoneTemplate(9));
        Assert.Equal(SpriteFactory.ZoneIcon(2), SpriteFactory.ZoneIcon(1));
        Assert.Equal(SpriteFactory.GetBorderItem(1), SpriteFactory.GetBorderItem(0));
        Assert.Equal(SpriteFactory.GetBorderItem(6), SpriteFactory.GetBorderItem(9));
        // GetHP does not do the same; 0 and 2 both give null.
        Assert.Null(SpriteFactory.GetHP(0));
        Assert.Null(SpriteFactory.GetHP(2));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(99, 9)]
    public void A_skill_has_the_frame_of_its_level_and_the_richest_one_at_its_highest(int level, int frame)
    {
        // Frame 0 is the locked one, frame n is entry n - 1 of Frames, and a number beyond their
        // count means the maxed frame. So level 1 expects Frames[0], and level 99, with frame 9,
        // the maxed one if there are fewer than nine entries.
        var expected = frame == 0 ? Art.SkillFrameLocked : frame > SpriteFactory.Frames.Length ? SpriteFactory.FrameMaxed : SpriteFactory.Frames[frame - 1];
        Assert.Equal(expected, SpriteFactory.GetSkillFrame(SkillType.GroundAttack, level));
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(99, 0)]
    [InlineData(100, 1)]
    [InlineData(10000, 2)]
    public void A_heap_is_drawn_as_the_largest_that_its_value_reaches(int value, int icon)
    {
        // The thresholds are 10, 100 and 500. A value of 5 reaches none and still gets the first
        // icon, 99 stays with it, exactly 100 earns the second, and 10000 the last.
        ShopPackIcon[] icons = [new(Art.PackCoin1, 10), new(Art.PackCoin2, 100), new(Art.PackCoin3, 500)];
        Assert.Equal(icons[icon].Icon, SpriteFactory.GetProductIcon(icons, value));
    }

    [Fact]
    public void No_two_packs_of_a_kind_look_the_same()
    {
        var shop = ShopConfig.Values.MiscConfig;
        // Icons must differ within one kind only; a gem pack and a coin pack may share one.
        foreach (var packs in new[] { shop.GemPacks, shop.CoinPacks, shop.StarPacks }) Assert.Distinct(packs.Select(static pack => pack.Icon));
    }

    /// <summary>
    /// The fox stands for the common burning effect. A type has its own if it gets something other
    /// than the fox does.
    /// </summary>
    [Theory]
    [InlineData(EnemyType.Wolf, false)]
    [InlineData(EnemyType.Monkey, false)]
    [InlineData(EnemyType.Bird, true)]
    [InlineData(EnemyType.CrimsonBull, true)]
    public void Birds_and_bulls_burn_in_their_own_shape(EnemyType type, bool own) =>
        Assert.Equal(own, EffectFactory.GetBurned(type) != EffectFactory.GetBurned(EnemyType.Fox));

    /// <summary>
    /// A 3 by 1 platform is the measure of a flat one. Equal sides count as flat too, so 1 by 1
    /// must get the same effects.
    /// </summary>
    [Theory]
    [InlineData(1, 1, true)]
    [InlineData(1, 2, false)]
    public void A_platform_appears_along_its_longer_side(float width, float height, bool flat)
    {
        Assert.Equal(flat, EffectFactory.GetPlatformAppear(Platform(width, height)) == EffectFactory.GetPlatformAppear(Platform(3, 1)));
        Assert.Equal(flat, EffectFactory.GetPlatformDisappear(Platform(width, height)) == EffectFactory.GetPlatformDisappear(Platform(3, 1)));
    }

    /// <summary>
    /// The box is put into a node in the scene before a factory sees it, as the box of a real
    /// platform would be.
    /// </summary>
    private static ContactBox Platform(float width, float height)
    {
        var box = new ContactBox(width, height);
        new Node { box }.Attach(null);
        return box;
    }
}
