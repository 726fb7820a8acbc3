/*
 * Shows heroes, enemies and scenery at work, partly in real stages and partly in scenes built
 * here. Fight and Heroes enter stage 1-1 and play by keys, with RunRight bringing the hero up to a
 * foe. Tour moves a locked camera across whole stages, and Gallery walks through one. Animals and
 * Strips register a scene of their own with Scenes.Define under the method's name, and have to do
 * so before loading it by that name.
 */
namespace WildFive;

// Heroes and foes at work, and stages with all they are made of.
public static partial class Scripts
{
    /// <summary>Alex shows what he can do.</summary>
    public static void Fight(World world)
    {
        Enter(world, 1, 1);
        world.KeepPicture("fight-0.png");
        // RunRight leaves the key down, so the picture still shows him running; it is released
        // only after that.
        RunRight(world, static () => IsFoeWithin(0.4f), 8);
        world.KeepPicture("fight-run.png");
        world.Release(KeyCode.Right);
        // One blow every 0.3 seconds, photographed 0.15 after the key goes down. The pause is
        // short so that the blows follow each other as a series.
        for (var hit = 1; hit <= 4; hit++)
        {
            world.Hold(KeyCode.J, 0.05f);
            world.Run(0.1f);
            world.KeepPicture($"fight-hit{hit}.png");
            world.Run(0.15f);
        }
        world.Run(0.5f);
        // No waiting between these three keys: the second jump and the blow must come while he is
        // still in the air.
        world.Hold(KeyCode.Space, 0.25f);
        world.KeepPicture("fight-jump.png");
        world.Hold(KeyCode.Space, 0.1f);
        world.KeepPicture("fight-double.png");
        world.Hold(KeyCode.J, 0.1f);
        world.KeepPicture("fight-air.png");
        world.Run(0.5f);
        world.Hold(KeyCode.Return, 0.1f);
        world.Run(0.4f);
        world.KeepPicture("fight-skill.png");
        world.Run(1);
    }

    /// <summary>Each of the five strikes, dashes, throws, shoots and lets his skill loose.</summary>
    public static void Heroes(World world)
    {
        (GamePrefs.RunAttackLevel, GamePrefs.HoldThrowLevel, GamePrefs.ShootingAttackLevel) = (2, 2, 3);
        (GamePrefs.SpecialSkillLevel, GamePrefs.DoubleJumpLevel) = (4, 2);
        // The levels above are set once and hold for all heroes; the stage is entered anew for
        // each one.
        foreach (var type in Enum.GetValues<PlayerType>())
        {
            if (type < 0) continue;
            // Has to be set before Enter, because the hero is made when the stage is loaded.
            GamePrefs.PlayerType = type;
            Enter(world, 1, 1);
            void Keep(string what) => world.KeepPicture($"{type}-{what}.png");
            // Runs up to a foe with the key still down. Going on for another 0.25 seconds makes
            // him take hold of it; letting go and tapping the same direction again throws it.
            RunRight(world, static () => IsFoeWithin(0.2f), 8);
            world.Run(0.25f);
            Keep("1hold");
            world.Release(KeyCode.Right);
            world.Run(0.05f);
            world.Hold(KeyCode.Right, 0.05f);
            world.Run(0.3f);
            Keep("2throw");
            world.Run(1.5f);
            for (var hit = 0; hit < 5; hit++)
            {
                world.Hold(KeyCode.J, 0.05f);
                world.Run(0.12f);
                // Five blows 0.37 seconds apart, of which the first and the fourth are kept.
                if (hit is 0 or 3) Keep($"3hit{hit + 1}");
                world.Run(0.2f);
            }
            world.Run(0.5f);
            // With ammunition the same key shoots instead of striking. It is taken away again
            // after the picture, so that what follows is done without it.
            MainGame.MainPlayer!.Ammo = 10;
            world.Hold(KeyCode.J, 0.05f);
            world.Run(0.1f);
            Keep("4shot");
            MainGame.MainPlayer.Ammo = 0;
            world.Run(0.6f);
            world.Hold(KeyCode.Return, 0.05f);
            for (var moment = 1; moment <= 6; moment++)
            {
                world.Run(0.5f);
                // For Alex only the first two moments are kept, but the game runs through all six
                // for everybody.
                if (type != PlayerType.Alex || moment < 3) Keep($"5skill{moment}");
            }
            world.Run(0.5f);
        }
    }

    /// <summary>
    /// Measures the gap from the hero's right side to the left side of the foe: 5.3 against 5.0 is
    /// 0.3 and within 0.4. A foe behind him gives a negative gap and counts as well. There must be
    /// a player.
    /// </summary>
    private static bool IsFoeWithin(float distance) =>
        MainGame.GetEnemiesInScreen().Exists(enemy => enemy.ColliderLeft - MainGame.MainPlayer!.ColliderRight < distance);

    /// <summary>A look at each screenful of the first stages.</summary>
    public static void Tour(World world)
    {
        Manager.Instance.Init();
        foreach (var stage in new[] { "Stage1_1", "Stage1_4", "Stage1_5", "Stage2_3", "Stage4_6" })
        {
            Scenes.Load(stage);
            world.Run(0.5f);
            var camera = CameraManager.Instance!;
            // The camera is locked so that it stays where the loops below put it and does not go
            // after the hero.
            camera.Lock();
            var file = Stages.Read(stage);
            // The areas lie side by side, so the width is the sum of their first numbers. Both
            // sizes are turned from tiles into world units.
            var (width, height) = (file.Areas.Sum(static a => a.Numbers[0]) * Configs.TileWidth, file.Stage.Get<int>("height") * Configs.TileHeight);
            var number = 0;
            // The camera stands in the middle of each screenful, so both loops start at half a
            // screen and go on by a whole one.
            for (var y = Camera.UsualHalfHeight; y <= height; y += 2 * Camera.UsualHalfHeight)
                for (var x = CameraManager.OrthographicWidth; x < width; x += 2 * CameraManager.OrthographicWidth)
                {
                    // Keeps the top row inside the stage. With a half height of 5 and a stage 16
                    // high, the second row moves from 15 down to 11 and overlaps the first. A
                    // stage lower than the screen stays at 5.
                    camera.Node.SetPositionXY(x, Math.Min(y, Math.Max(Camera.UsualHalfHeight, height - Camera.UsualHalfHeight)));
                    // The camera has jumped, so the background layers are updated by hand before
                    // the game runs on and the picture is taken.
                    foreach (var layer in Scenes.Roots.SelectMany(static root => root.AllBelow<Parallax>())) layer.OnUpdate();
                    world.Run(0.1f);
                    world.KeepPicture($"{stage}-{++number}.png");
                }
        }
    }

    /// <summary>A walk past every piece that a stage can hold.</summary>
    public static void Gallery(World world)
    {
        Manager.Instance.Init();
        Scenes.Load(Stages.Gallery);
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 5);
        var (hero, lastX) = (MainGame.MainPlayer!, 0f);
        for (var moment = 1; moment <= 150 && !MainGame.Instance!.IsFinished; moment++)
        {
            hero.HPCmp.Count = hero.TotalHp;
            world.Hold(KeyCode.Right, 0.7f);
            // In 0.7 seconds he should get further than 1. If not, he tries again with the
            // direction held: a jump on even moments, a blow on odd ones, so both an obstacle to
            // leap and one to break are dealt with in two rounds.
            if (hero.Node.Position.X - lastX < 1) // something is in the way
            {
                world.Press(KeyCode.Right);
                world.Hold(moment % 2 == 0 ? KeyCode.Space : KeyCode.J, 0.3f);
                world.Run(0.3f);
                world.Release(KeyCode.Right);
            }
            // Taken after the second try, so the next round measures only its own walk.
            lastX = hero.Node.Position.X;
            world.KeepPicture($"gallery-{moment:000}.png");
        }
    }

    /// <summary>The hero visits every animal, a nest and the birds, each in its own pen.</summary>
    public static void Animals(World world)
    {
        const float pen = 20; // tiles
        // The first number of each piece is its place within its own pen and is shifted later. It
        // must be whole, since it goes through int.Parse.
        var pens = new (string Name, string Pieces)[]
        {
            ("snail", "snail 10 2 right walks"),
            ("worm", "worm 10 4 top=7 thread=4.6"),
            ("bombworm", "bombworm 10 4 top=7 thread=4.6"),
            ("spider", "spider 10 2.6 thread=3.5"),
            ("nest", "nest 10 9"),
            ("chicken", "chicken 14 2"),
            ("chameleon", "chameleon 13 2 back=2 ahead=2"), ("bird", "bird 14 7"), ("bomber", "bird 14 7 level=3"),
        };
        Scenes.Define(nameof(Animals), () =>
        {
            // The nine pens of 20 tiles make one area 180 wide, with ground all along it. The
            // indentation of the lines says what belongs to what.
            List<string> lines = ["stage look=Meadow skipDeploy height=12", $"area {pen * pens.Length}", "  hero 5 2", $"  ground 0 2 {pen * pens.Length} 2"];
            for (var i = 0; i < pens.Length; i++)
            {
                var words = pens[i].Pieces.Split(' ');
                // The spider is at index 3, so its 10 becomes 70.
                words[1] = $"{int.Parse(words[1]) + i * pen}";
                // A nest and a bombworm are placed straight into the area. The others come in a
                // wave of their own, which starts 7 tiles into the pen.
                lines.AddRange(words[0] is "nest" or "bombworm" ? ["  " + string.Join(' ', words)]
                    : ["  wave", $"    start {i * pen + 7} 12 2 12", "    " + string.Join(' ', words)]);
            }
            return StageBuilder.Build(StageFile.Read([.. lines, "area 10", "  ground 0 2 10 2", "  wave", "    wolf 5 2 delay=9999"]));
        });
        Manager.Instance.Init();
        Scenes.Load(nameof(Animals));
        world.RunUntil(static () => MainGameUI.Instance is { ShowingControlButtons: true }, 5);
        var hero = MainGame.MainPlayer!;
        for (var i = 0; i < pens.Length; i++)
        {
            // Puts him 9 tiles into the pen, past the start of its wave at 7; for the spider that
            // is tile 69.
            hero.Node.SetPositionX((i * pen + 9) * Configs.TileWidth);
            for (var moment = 1; moment <= 20; moment++)
            {
                hero.HPCmp.Count = hero.TotalHp;
                // Twelve pictures show the animal untouched, then comes a light hit, and four
                // moments later a deadly one. The list is copied first, because a foe that falls
                // may leave it during the loop.
                if (moment is 13 or 17)
                    foreach (var enemy in MainGame.GetEnemiesInScreen().ToArray()) enemy.OnDamaged(hero, moment == 13 ? 10 : 1000, 1, HDirection.Right);
                world.Run(0.3f);
                world.KeepPicture($"{i + 1}{pens[i].Name}-{moment:00}.png");
            }
        }
    }

    /// <summary>Rows, columns and frames that no stage has placed so far, before hills that go on for ever.</summary>
    public static void Strips(World world)
    {
        Scenes.Define(nameof(Strips), static () =>
        {
            // Made before the nodes, because the looping background needs the same camera that the
            // scene shows.
            var camera = new Camera();
            // Adds the parts in the order given, so a tiled sprite is on the node before the part
            // that works with it, such as RecycleHTiledSprite.
            static Node At(float x, float y, params Component[] parts)
            {
                var node = new Node(at: new(x, y, 0));
                foreach (var part in parts) node.Add(part);
                return node;
            }
            return
            [
                new("Camera") { camera },
                At(0, Camera.UsualHalfHeight, new HLoopingSprite(camera, Art.Layer3Middle, orderInLayer: -3)),
                At(0, -1, new HTiledSprite { Sprite = Art.Bush1, Space = 0.3f, Bottom = 2, Pivot = Pivot.Left, Order = -2 }, new RecycleHTiledSprite()),
                At(-8.5f, -2.7f, new GroundMesh { Column = 7, PlaneType = PlaneType.LeftRight, Column1 = 3, Column2 = 2, Body = Art.GroundTop,
                    Border = Art.GroundTopCap }),
                At(-1, -2.7f, new IITiledSprite { Sprite = Art.GroundSide, Row = 2, Column = 3, Is2x = true, Pivot = Pivot.TopLeft }),
                At(3, 0, new VTiledBorderSprite { Body = Art.Pole, Border = Art.PoleTop, BorderOffset = new(Art.Pole.Size.X / 2, 0), Count = 3 }),
                At(4.5f, 1, new UTiledBorder { Sprite = Art.PanelDark, Row = 2, Column = 3, Pivot = Pivot.TopLeft }),
                At(-7, 2, new IITiledBorder { Sprite = Art.PanelDark, Row = 2, Column = 3, Row1 = 2, ExtraRow2 = 0.5f, Pivot = Pivot.TopLeft }),
                At(-2, 1.5f, new HTiledBorderSprite2 { Count = 3 }, new HTiledBorderSpriteAdapter(spriteType: 3)),
            ];
        });
        Scenes.Load(nameof(Strips));
        world.Run(0.1f);
        world.KeepPicture("strips-1.png");
        // Moves the view sideways, so that the second picture shows whether the looping and
        // recycled rows still fill it.
        Camera.Main!.Node.SetPositionX(3);
        world.Run(0.1f);
        world.KeepPicture("strips-2.png");
    }
}
