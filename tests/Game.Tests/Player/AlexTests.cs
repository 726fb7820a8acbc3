/*
 * Plays the hero through key presses and simulated time in a small level built from text, then
 * checks his state and numbers. xUnit makes a new instance for each test, so the fields bring a
 * fresh World before the constructor loads content, sets the skill levels, defines and loads the
 * scene and waits until the hero can be steered. The tests then take turns between keys and
 * running time.
 */
using System.Numerics;

namespace WildFive.Tests;

/// <summary>Alex in an arena of his own, steered by keys.</summary>
public sealed class AlexTests : IDisposable
{
    // Takes everything and does nothing.
    private sealed class Dummy : Enemy
    {
        public override int ConfigHp => 48;
    }

    /// <summary>
    /// The first ground ends at 20 and the next begins at 26. This gap is both the edge and the
    /// pit, and he reaches it from 8 by holding Right.
    /// </summary>
    private const string Arena = """
        stage look=Meadow height=16
        area 40
          hero 8 2
          ground 0 2 20 2
          ground 26 2 14 2
          plank 12 4 3
        """;

    private readonly World _world = new();
    private readonly Player _hero;

    public AlexTests()
    {
        BuiltContent.Load();
        (GamePrefs.DoubleJumpLevel, GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel) = (1, 1, 1);
        Scenes.Define("Arena", static () => StageBuilder.Build(StageFile.Read(Arena.Split('\n'))));
        Scenes.Load("Arena");
        // MainPlayer may still be null while the scene starts, so _hero is read only after this
        // wait.
        _world.RunUntil(static () => MainGame.MainPlayer is { IsGround: true } && MainGameUI.Instance!.ShowingControlButtons, 2);
        _hero = MainGame.MainPlayer!;
    }

    public void Dispose() => _world.Dispose();

    private Enemy Meet()
    {
        var dummy = new Dummy();
        new Node("Dummy", Constants.Enemy, Layers.Enemy, at: _hero.Node.Position + new Vector3(1, 0, 0)) { new ContactBox(0.8f, 1.5f, 0, 0.75f), dummy }.Attach(null);
        _world.Run(0.1f);
        return dummy;
    }

    [Fact]
    public void Just_past_an_edge_he_can_still_jump_to_his_full_height()
    {
        // Taken before he walks, so the jump is measured from the ground and not from where he
        // left it. What he has fallen before the key comes must fit into the tolerance of 0.2.
        var ground = _hero.Node.Position.Y;
        _world.Press(KeyCode.Right);
        _world.RunUntil(() => _hero.IsAir, 8);
        _world.Hold(KeyCode.Space, 0.05f);
        Assert.True(_hero is { IsAir: true, MovingDown: false });
        _world.RunUntil(() => _hero.MovingDown, 2);
        Assert.Equal(_hero.Config.JumpHeight, _hero.Node.Position.Y - ground, 0.2f);
    }

    [Fact]
    public void A_second_jump_lifts_him_once_before_he_lands()
    {
        _world.Hold(KeyCode.Space, 0.4f);
        _world.RunUntil(() => _hero.MovingDown, 1);
        var height = _hero.Height;
        // Pressed at the top of the first jump, where he would only sink, so a gain of 0.5 or more
        // has to come from a second lift.
        _world.Hold(KeyCode.Space, 0.05f);
        _world.RunUntil(() => _hero.MovingDown, 1);
        Assert.InRange(_hero.Height, height + 0.5f, height + _hero.Config.DoubleJumpTop + 0.1f);
        _world.Hold(KeyCode.Space, 0.05f);
        Assert.True(_hero.MovingDown);
    }

    [Fact]
    public void Three_presses_strike_a_whole_combo_and_only_its_last_blow_knocks_down()
    {
        var enemy = Meet();
        var health = new List<int> { enemy.Hp };
        for (var hit = 0; hit < 3; hit++)
        {
            _world.Hold(KeyCode.J, 0.05f);
            _world.Run(0.3f);
            health.Add(enemy.Hp);
        }
        // Two blows of 20 leave 8 of the 48, and the third takes only what is left, so health ends
        // at 0 and not below.
        Assert.Equal([48, 28, 8, 0], health);
    }

    [Fact]
    public void He_steps_back_from_a_light_blow_and_falls_from_a_heavy_one()
    {
        var enemy = Meet();
        // Both blows cost 1 point, which makes the TotalHp - 2 at the end. Only the 1 and the 99
        // differ, and they decide between a stun and a fall.
        _hero.OnDamaged(enemy, 1, 1, HDirection.Left);
        Assert.True(_hero.Stunning);
        _world.Run(0.5f);
        Assert.True(_hero.Standing);
        _hero.OnDamaged(enemy, 1, 99, HDirection.Left);
        Assert.True(_hero.FallingDown);
        _world.Run(4);
        Assert.True(_hero.Standing);
        Assert.Equal(_hero.TotalHp - 2, _hero.Hp);
    }

    [Fact]
    public void Fallen_into_a_pit_and_dead_he_comes_back_where_he_stood_safely()
    {
        var deaths = 0;
        Messenger.AddListener(EventID.PlayerDied, () => deaths++);
        _hero.Hp = 1;
        _world.Press(KeyCode.Right);
        _world.RunUntil(() => _hero.Died, 8);
        // Let go before the revival, or he would walk straight into the pit again.
        _world.Release(KeyCode.Right);
        Assert.Equal(1, deaths);
        _hero.OnRevive(null);
        _world.Run(2);
        Assert.True(_hero is { Died: false, Standing: true });
        Assert.Equal(_hero.TotalHp, _hero.Hp);
        Assert.InRange(_hero.Node.Position.X, 0, 20 * Configs.TileWidth);
    }
}
