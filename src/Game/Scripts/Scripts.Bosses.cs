/*
 * Plays the boss fights through the keyboard while World moves the game on and keeps pictures.
 * Each fight starts in EnterArena, which sets a checkpoint, loads stage 8 of the zone and walks
 * right until the control buttons vanish. The rhino, gorilla and cat fights then loop: they read
 * positions and the state of the boss, and take the first action that fits. That action also has
 * to run the world, or the next pass would see the same instant again. The wizard's fight goes by
 * the clock instead.
 */
namespace WildFive;

// The last fight of each zone.
public static partial class Scripts
{
    /// <summary>The last fight: each phase for a while, and its end.</summary>
    public static void BossWizard(World world)
    {
        EnterArena(world, 5);
        world.RunUntil(static () => MainGame.Boss != null, 2);
        var (hero, wizard) = (MainGame.MainPlayer!, MainGame.Boss!);
        // The blows fall at seconds 38, 78 and 118. Each takes a third of his health and 10 more,
        // so three exceed the whole: with 900 health, 310 each and 930 together. The passes after
        // 118 film what follows.
        for (var second = 0; second < 140; second += 2)
        {
            world.Run(2);
            // The hero does nothing here, so his health is filled up again every two seconds to
            // keep him in the fight.
            hero.HPCmp.Count = hero.TotalHp;
            if (second % 40 == 38) wizard.OnDamaged(hero, wizard.TotalHp / 3 + 10, 0, HDirection.Right); // on to the next phase
            world.KeepPicture($"wizard-{second:000}.png");
        }
    }

    /// <summary>Beats the rhino: keeps out of his reach, jumps over his charge, and strikes while he sits at the wall.</summary>
    public static void BossRhino(World world) => FightRhino(world, 1);

    /// <summary>Beats his brother in armour, who comes by lift.</summary>
    public static void BossKnight(World world) => FightRhino(world, 4);

    /// <summary>
    /// Serves zones 1 and 4, so the boss of both must be a Rhino or the cast throws. The hero's
    /// health is not refilled here as in the other fights; he has to survive by his moves.
    /// </summary>
    private static void FightRhino(World world, int zone)
    {
        EnterArena(world, zone);
        for (var moment = 0; !MainGameUI.Instance!.ShowingControlButtons; moment++)
        {
            world.KeepPicture($"rhino-begin{moment:00}.png");
            world.Run(0.5f);
        }
        var (hero, rhino) = (MainGame.MainPlayer!, (Rhino)MainGame.Boss!);
        // The limit counts actions, not seconds: a jump takes longer than a wait of 0.1. At most
        // 150 pictures come out, one for every ten actions.
        for (var moment = 0; moment < 1500 && !MainGame.Instance!.IsFinished; moment++)
        {
            if (moment % 10 == 0) world.KeepPicture($"rhino-{moment / 10:000}.png");
            // Positive when the rhino is to the right of the hero; Leave and JumpOver rely on this
            // sign.
            var way = rhino.Node.Position.X - hero.Node.Position.X;
            var (clip, distance) = (rhino.Animator!.Clip!.Name, Math.Abs(way));
            // The order is the priority: a charge close by comes before a minion at arm's length,
            // and that before the stunned boss. Only then does he keep his distance, and otherwise
            // he waits.
            if (clip == "CrawlAttack" && distance < 5) JumpOver(world, way);
            else if (MainGame.GetEnemiesInScreen(enemy => enemy != rhino && Math.Abs(enemy.Node.Position.X - hero.Node.Position.X) < 1.3f) is [var minion, ..])
                Strike(world, hero, minion);
            else if (clip == "Stun") Strike(world, hero, rhino);
            else if (clip != "CrawlAttack" && distance < 4.5f) Leave(world, hero, way);
            else world.Run(0.1f);
        }
        world.Run(2);
        world.KeepPicture("rhino-falls.png");
        world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
        world.Run(1);
        world.KeepPicture("rhino-end.png");
    }

    // Away from him, or over him when a wall is in the way.
    private static void Leave(World world, Player hero, float wayToFoe)
    {
        var before = hero.Node.Position.X;
        world.Hold(wayToFoe > 0 ? KeyCode.Left : KeyCode.Right, 0.1f);
        // Hardly any movement on the ground means that a wall stopped him. With the foe at +2 he
        // holds Left; if he gets only 0.05 further, he jumps to the right, over the foe.
        if (hero.IsGround && Math.Abs(hero.Node.Position.X - before) < 0.1f) JumpOver(world, wayToFoe);
    }

    /// <summary>
    /// Goes towards the foe. The direction key stays down for the whole 0.6 seconds, through the
    /// rise and the time after it, so that he lands on the other side.
    /// </summary>
    private static void JumpOver(World world, float wayToFoe)
    {
        var key = wayToFoe > 0 ? KeyCode.Right : KeyCode.Left;
        world.Press(key);
        world.Hold(KeyCode.Space, 0.3f);
        world.Run(0.3f);
        world.Release(key);
    }

    /// <summary>Beats the gorilla: jumps over his boomerang, runs from under him and the stones, and strikes while he is stunned.</summary>
    public static void BossGorilla(World world)
    {
        EnterArena(world, 2);
        for (var moment = 0; !MainGameUI.Instance!.ShowingControlButtons; moment++)
        {
            world.KeepPicture($"gorilla-begin{moment:00}.png");
            world.Run(0.25f);
        }
        var (hero, gorilla) = (MainGame.MainPlayer!, (Gorilla)MainGame.Boss!);
        for (var moment = 0; moment < 1500 && !MainGame.Instance!.IsFinished; moment++)
        {
            if (moment % 10 == 0) world.KeepPicture($"gorilla-{moment / 10:000}.png");
            hero.HPCmp.Count = hero.TotalHp;
            // Sideways distance only; height is left out, so a boomerang far above him counts as
            // near too.
            float DistanceTo(Component thing) => Math.Abs(thing.Node.Position.X - hero.Node.Position.X);
            var clip = gorilla.Animator!.Clip!.Name;
            // The boomerang is looked for first, since a jump must not wait for a blow to end.
            // Keeping away from the gorilla comes last, after the chances to strike.
            if (Scenes.Find<Boomerang>() is { } boomerang && DistanceTo(boomerang) < 2.5f) world.Hold(KeyCode.Space, 0.1f);
            else if (clip is "Hit" or "Stand") Strike(world, hero, gorilla);
            else if (MainGame.GetEnemiesInScreen(enemy => enemy != gorilla && DistanceTo(enemy) < 1.5f) is [var minion, ..]) Strike(world, hero, minion);
            else if (DistanceTo(gorilla) < 4) world.Hold(gorilla.Node.Position.X > hero.Node.Position.X ? KeyCode.Left : KeyCode.Right, 0.1f);
            else world.Run(0.1f);
        }
        for (var moment = 0; moment < 8; moment++)
        {
            world.KeepPicture($"gorilla-end{moment}.png");
            world.Run(1);
        }
    }

    /// <summary>Beats the cat: steps aside when she drops, strikes as long as she sits on the ground, and fells the minions that come near.</summary>
    public static void BossCat(World world)
    {
        EnterArena(world, 3);
        var hero = MainGame.MainPlayer!;
        for (var moment = 0; moment < 1500 && !MainGame.Instance!.IsFinished; moment++)
        {
            if (moment % 10 == 0) world.KeepPicture($"cat-{moment / 10:000}.png");
            hero.HPCmp.Count = hero.TotalHp;
            var (place, cat) = (hero.Node.Position, Cat.Instance.Node.Position);
            // Height decides what she is doing: less than 2.2 above the hero she counts as down,
            // and just under FlyHeight or higher she is still flying. Between the two she is
            // dropping, and he steps aside if she is within 2 to either side.
            var isDown = cat.Y - place.Y < 2.2f;
            if (!isDown && cat.Y - place.Y < Cat.FlyHeight - 0.1f && Math.Abs(cat.X - place.X) < 2)
                world.Hold(cat.X > place.X ? KeyCode.Left : KeyCode.Right, 0.2f);
            else if (isDown) Strike(world, hero, Cat.Instance);
            else if (MainGame.GetEnemiesInScreen(enemy => enemy is not Cat && Math.Abs(enemy.Node.Position.X - place.X) < 3) is [var minion, ..])
                Strike(world, hero, minion);
            else world.Run(0.1f);
        }
        world.RunUntil(static () => Scenes.Find<WinGameUI>() != null, 20);
        world.KeepPicture("cat-end.png");
    }

    // Goes up to him first.
    private static void Strike(World world, Player hero, Enemy enemy)
    {
        // Makes one small step towards a blow and returns; the fight calls it again until he is in
        // place. His reach is 0.9 plus half the enemy's width, so 1.5 for one 1.2 wide.
        var way = enemy.Node.Position.X - hero.Node.Position.X;
        var isNear = Math.Abs(way) < 0.9f + enemy.Collider.Width() / 2;
        // Compares the side the enemy is on with the side the hero faces. When he is near but
        // turned away, a tap of 0.04 turns him without carrying him far; otherwise he walks for
        // 0.1.
        if (!isNear || way < 0 != hero.Direction.IsLeft()) world.Hold(way < 0 ? KeyCode.Left : KeyCode.Right, isNear ? 0.04f : 0.1f);
        else
        {
            world.Hold(KeyCode.J, 0.05f);
            world.Run(0.1f);
        }
    }

    // On from the last post, and in to the boss.
    private static void EnterArena(World world, int zone)
    {
        Manager.Instance.Init();
        // Checkpoint and levels must be set before Enter loads the stage. The levels grow with the
        // zone: zone 5 gives player level 10, ground attack 5 and air attack 3, where the air
        // attack is capped.
        StageDataManager.SetCheckpoint(zone, 8, 3, 0, 1, 1, 1, 1, 0, 0, false, -1, -1, PlayerType.Alex);
        (GamePrefs.PlayerLevel, GamePrefs.GroundAttackLevel, GamePrefs.AirAttackLevel, GamePrefs.DoubleJumpLevel) = (2 * zone, zone, Math.Min(zone, 3), 1);
        Enter(world, zone, 8);
        world.Press(KeyCode.Right);
        // The buttons vanish when the boss's entrance begins. Fights that need the hero under
        // control wait afterwards for them to come back.
        world.RunUntil(static () => !MainGameUI.Instance!.ShowingControlButtons, 5);
        world.Release(KeyCode.Right);
    }
}
