/*
 * Checks what is used to author stages: snapping to tiles of 0.9, measuring pieces, catalogues of
 * pictures and templates, the search for drawings, and a collision probe. Tests that attach nodes
 * make a World first. OnValidate is called by hand after a value is changed, while a platform
 * measures itself during a frame.
 */
using System.Numerics;

namespace WildFive.Tests;

public sealed class AuthoringTests
{
    /// <summary>
    /// An x just short of an edge counts as the next column, so 0.8995 gives 1. A y on an edge
    /// belongs to the tile beneath, so 0.9 is the top of row 0. Below zero, -0.2, -0.2 lands on
    /// -0.9, 0.
    /// </summary>
    [Theory]
    [InlineData(0.95f, 0.0005f, 1, 0)]
    [InlineData(0.8995f, 0.9f, 1, 0)]
    [InlineData(-0.2f, -0.2f, -1, -1)]
    public void What_is_moved_lands_on_the_upper_left_corner_of_its_tile(float x, float y, int column, int row)
    {
        var node = new Node(at: new(x, y, 5));
        // Asked before Snap moves the node, so that the offsets can be compared with the way it
        // then goes.
        MapHelper.GetSnapOffset(node, out var deltaX, out var deltaY);
        MapHelper.Snap(node, Pivot.TopLeft);
        Assert.Equal(new Vector3(column * 0.9f, (row + 1) * 0.9f, 5), node.Position, static (a, b) => Vector3.Distance(a, b) < 0.001f);
        Assert.Equal(new Vector2(node.Position.X - x, node.Position.Y - y), new(deltaX, deltaY));
    }

    [Fact]
    public void A_changed_piece_of_ground_is_measured_anew()
    {
        using var world = new World();
        var node = StageBuilder.BuildPiece("ground 0 0 3 2");
        node.Attach(null);
        var ground = node.Get<TiledBehaviour>()!;
        ground.Column = 5;
        ground.OnValidate();
        // The 2 rows still come from the piece's text; only the width follows the new Column, from
        // 2.7 to 4.5.
        Assert.Equal(new Vector2(5 * 0.9f, 2 * 0.9f), node.Get<ContactBox>()!.Size, static (a, b) => Vector2.Distance(a, b) < 0.001f);
    }

    [Theory]
    [InlineData(PlatformBehaviour.PlatformType.Platform, 1.8f, CollisionSide.All)]
    [InlineData(PlatformBehaviour.PlatformType.OnewayPlatform, 0.1f, CollisionSide.Top)]
    public void A_measured_platform_leaves_only_its_box_and_the_sides_that_block(PlatformBehaviour.PlatformType type, float height, CollisionSide sides)
    {
        using var world = new World();
        // Both start with values that must not last: the platform replaces the 9 by 9 and the
        // Left. Two tiles make 1.8, but a one-way platform is only 0.1 high.
        var (box, blocking) = (new ContactBox(9, 9), new CollidableObject(CollisionSide.Left));
        var node = new Node { box, blocking, new PlatformBehaviour { Type = type, Column = 2, Row = 2 } };
        node.Attach(null);
        world.Frame();
        Assert.Equal((1.8f, height, sides), (box.Size.X, box.Size.Y, blocking.CollisionSide));
        Assert.Null(node.Get<PlatformBehaviour>());
    }

    [Fact]
    public void Levels_that_do_not_exist_show_the_nearest_picture()
    {
        // Levels beyond the last take the last: coin 7 shows Coin3, and wolf 5 looks like wolf 3.
        // This does not hold for coin 0, which is not Coin1, nor for platform data, where 5 gives
        // null.
        Assert.Equal(Art.Coin3, DebugFactory.GetItem(ItemType.Coin, 7));
        Assert.NotEqual(Art.Coin1, DebugFactory.GetItem(ItemType.Coin, 0));
        Assert.Equal(DebugFactory.GetEnemy(EnemyType.Wolf, 3), DebugFactory.GetEnemy(EnemyType.Wolf, 5));
        Assert.NotEqual(DebugFactory.GetSprite(ObstacleType.Laser, Direction.Left), DebugFactory.GetSprite(ObstacleType.Laser, Direction.Up));
        Assert.NotEqual(DebugFactory.GetNest(4), DebugFactory.GetNest(5));
        Assert.Null(PlatformFactory.GetData(5));
    }

    [Fact]
    public void Whatever_can_be_placed_can_be_built()
    {
        BuiltContent.Load();
        using var world = new World();
        foreach (var catalogue in new[] { typeof(EditorFactory), typeof(DebugFactory) })
        {
            // GetValue(null) works for static members only, so a public instance field or property
            // in either catalogue would make this throw.
            var values = catalogue.GetFields().Select(static field => field.GetValue(null))
                .Concat(catalogue.GetProperties().Select(static property => property.GetValue(null)));
            // A member may hold one template or an array of them; members of other types are
            // passed over.
            foreach (var template in values.SelectMany(static value => value as Template[] ?? (value is Template one ? [one] : [])))
                Assert.NotNull(template.Prototype);
        }
    }

    [Fact]
    public void A_marked_enemy_is_clamped_named_and_gone_in_a_game()
    {
        using var world = new World();
        var mark = new SpawnPoint { EnemyType = EnemyType.Fox, Level = 9 };
        var node = new Node { new SpriteView(), mark };
        node.Attach(null);
        mark.OnValidate();
        // Level 9 comes down to 3, and both the name and the picture use the clamped level.
        Assert.Equal((false, "FoxLv3", DebugFactory.GetEnemy(EnemyType.Fox, 3)), (node.Active, node.Name, node.Get<SpriteView>()!.Sprite));
    }

    [Fact]
    public void Drawings_are_found_by_the_end_of_their_folder()
    {
        var (before, project) = (Directory.GetCurrentDirectory(), Directory.CreateTempSubdirectory());
        try
        {
            // The helper's paths start at the current directory, so the test moves into an empty
            // one of its own. This setting belongs to the whole process.
            Directory.SetCurrentDirectory(project.FullName);
            foreach (var file in new[] { "World/Old/Tree.svg", "World/Sign.svg", "Old/Late.svg", "World/Old/notes.txt" })
            {
                Directory.CreateDirectory(Path.GetDirectoryName($"content/Art/{file}")!);
                File.WriteAllText($"content/Art/{file}", "");
            }
            // Only the folder itself is searched: Tree.svg, one level deeper, is left out here and
            // found by the next call, which in turn ignores notes.txt and Old/Late.svg.
            Assert.Equal(["content/Art/World/Sign.svg"], ImportSpriteHelper.GetFileNames("World")!);
            Assert.Equal(["content/Art/World/Old/Tree.svg"], ImportSpriteHelper.GetFileNames("World/Old")!);
            // A folder that is missing gives null and not an empty list, so callers have to check.
            Assert.Null(ImportSpriteHelper.GetFileNames("None"));
            Assert.Equal("Tree", ImportSpriteHelper.GetFileName("content/Art/World/Old/Tree.svg"));
            Assert.Equal("Tree", ImportSpriteHelper.GetFileName("Tree.svg"));
        }
        finally
        {
            // Comes before the delete, as Windows refuses to delete the current directory of a
            // process.
            Directory.SetCurrentDirectory(before);
            project.Delete(recursive: true);
        }
    }

    [Theory]
    [InlineData(true, Direction.Right, Direction.Left)]
    [InlineData(false, Direction.None, Direction.None)]
    public void Two_test_boxes_tell_which_sides_have_met(bool isAsked, Direction expected, Direction expectedOfOther)
    {
        using var world = new World();
        BoxTest one = new() { Angle = 0 }, other = new() { Angle = 180 };
        new Node(at: new(-2, 0, 0)) { new ContactBox(1, 1), one }.Attach(null);
        // Raised by 0.2, so the boxes meet with only 0.8 of their height and must still report the
        // sides that face each other.
        new Node(at: new(2, 0.2f, 0)) { new ContactBox(1, 1), other }.Attach(null);
        // Given no boxes it reports nothing, and both keep None although they meet.
        var test = new TestCollisionDirection(isAsked ? one : null, isAsked ? other : null);
        new Node { test }.Attach(null);
        world.Frame();
        one.Play();
        other.Play();
        world.Run(1);
        Assert.Equal((expected, expectedOfOther), (one.CollisionDirection, other.CollisionDirection));
    }
}
