namespace WildFive;

/// <summary>How the heroes move, and how the first one fights. Units and seconds.</summary>
public sealed partial record PlayerConfig : SingletonAsset<PlayerConfig>
{
    // Moving. A jump rises by its height in height / speed seconds.
    public float WalkSpeed { get; init; } = 5;
    public float JumpSpeed { get; init; } = 10;
    public float JumpHeight { get; init; } = 3 * Configs.TileHeight + 0.1f;
    public float DoubleJumpTop { get; init; } = Configs.TileHeight - 0.1f; // how far a double jump rises
    public float JumpMinTime { get; init; } = 0.1f;                        // after an edge, in which he can still jump
    public float StickPlatformMaxTime { get; init; } = 0.1f;               // under a ceiling
    public float WalkToRunMaxTime { get; init; } = 0.3f;                   // between two presses
    public float ActionButtonCacheTime { get; init; } = 0.5f;              // for which a press is remembered
    public RunData RunData { get; init; } = new();

    // In the air
    public MoveData AirAttackMove { get; init; } = new(40, 10, 0.3f);
    public float AirAttackMinHeight { get; init; } = 0.9f;
    public float AirAttackMinTime { get; init; } = 0.25f;
    public MoveData AirBackwardMove { get; init; } = new(15, 10, -0.8f);
    public float AirBackwardTime { get; init; } = 0.25f;
    public float DoubleJumpBulletTime { get; init; } = 0.1f;
    public float DoubleJumpAttackTime { get; init; } = 0.5f;

    // Special skill
    public float SkillBulletTime { get; init; } = 0.5f;
    public float SkillTime { get; init; } = 1;
    public float SkillGameSpeed { get; init; } = 0.5f;

    // Hurt
    public float StunDistance { get; init; } = 1;
    public float StunSpeed { get; init; } = 5;
    public float StunDuration { get; init; } = 0.2f;
    public float FallDistance { get; init; } = 1.5f;
    public float FallHeight { get; init; } = 1;
    public float FallSpeedX { get; init; } = 3;
    public float DownSlideDistance { get; init; } = 1;
    public float DownDistance { get; init; } = 4;
    public float DownHeight { get; init; } = 1;
    public float DownSpeedX { get; init; } = 4;
    public float DownTime { get; init; } = 1;
    public float StandUpTime { get; init; } = 1;
    public float StandUpReadyTime { get; init; } = 0.5f;
    public float SlipAngle { get; init; } = 10; // degrees
    public float SlipSpeed { get; init; } = 5;
    public float SlipAcc { get; init; } = 0.1f; // for each step
    public float HoleJumpWidth { get; init; } = 5;
    public float HoleJumpHeight { get; init; } = 5;
    public float HoleJumpSpeedX { get; init; } = 5;
    public float ReviveImmortalTime { get; init; } = 1;

    // Areas, sounds and effects of the first hero's blows
    public required Template[] GroundBullets { get; init; }
    public required Template PlayerAirBulletTemplate { get; init; }
    public required Template[] AirBullets { get; init; }
    public required Template DoubleJumpBulletTemplate { get; init; }
    public required Template ReviveBulletTemplate { get; init; }
    public required Template ReviveEffectTemplate { get; init; }
    public required Sound[] GroundAttackSounds { get; init; }
    public required Sound[] AirAttackSounds { get; init; }
    public required Sound DoubleJumpAttackSound { get; init; }

    // What his skills can do
    public required AttackDataConfig AttackConfig { get; init; }
    public GrabData GrabData { get; init; } = new();
    public required RunAttackData[] RunAttackDatas { get; init; } // from the second level on
    public AttackRange AttackSkillRange { get; init; } = new(-2.7f, 5.4f, 2.5f, 1.1f); // the small blast
    public required Template AttackDamageTemplate { get; init; }

    public float FallSpeed => JumpSpeed;

    // The speed that makes an arc of that height as wide as it should be
    public float FallSpeedY => FallHeight * FallSpeedX / FallDistance;
    public float DownSpeedY => DownHeight * DownSpeedX / DownDistance;
    public float HoleJumpSpeedY => HoleJumpHeight * HoleJumpSpeedX / HoleJumpWidth;

    public PlayerLevelData LevelData => PlayerLevelConfig.Instance.LevelData;
    public PlayerEffectConfig Effects => LevelData.EffectConfig;

    /// <summary>The last level covers the picture.</summary>
    public Template SkillBulletTemplate => GamePrefs.SpecialSkillLevel >= SkillType.SpecialSkill.GetMaxLevel() ? Templates.ScreenBlast : Templates.SkillBlast;

    /// <summary>What the special skill costs; nothing before it is owned.</summary>
    public int SkillMana => AttackConfig.GetManaUseSpecialSkill();
    public RunAttackDataAdapter? RunAttackDataAdapter => GetRunAttackDataAdapter(GamePrefs.RunAttackLevel);

    /// <summary>None before it is owned.</summary>
    public ThrowDataAdapter? ThrowData
    {
        get
        {
            var level = GamePrefs.HoldThrowLevel;
            if (level <= 0) return null;
            PlayerBulletConfig.Instance.GetHoldThrowDamage(out var damage, out var force, out var bulletDamage, out var bulletForce);
            return new(new ThrowData(Sounds.PlayerThrow))
            {
                FallSlideDistance = GetFallSlideDistance(level),
                Damage = damage,
                Force = force,
                BulletDamage = bulletDamage,
                BulletForce = bulletForce,
                AttackEffectTemplate = Effects.ThrowAttacks.Get(level - 1),
                BulletDamageEffectTemplate = Effects.GroundAttackDamage.First,
            };
        }
    }

    /// <summary>The combo that the player owns.</summary>
    public GroundAttackHit[] GroundAttackHits
    {
        get
        {
            var times = GetGroundAttackDatas(0);
            return MakeHits(PlayerBulletConfig.Instance.GetGroundAttackData(0), (damage, force, i) =>
                new GroundAttackHit(times[i], GroundBullets[i], damage, force, Effects.GroundAttacks[i], GroundAttackSounds[i]));
        }
    }

    public AirAttackHit[] AirAttackHits => MakeHits(PlayerBulletConfig.Instance.GetAirAttackData(GamePrefs.AirAttackLevel), (damage, force, i) =>
        new AirAttackHit(AirBullets[i], damage, force, AirAttackSounds[i]));

    public DoubleJumpAttackData DoubleJumpAttackData
    {
        get
        {
            var data = PlayerBulletConfig.Instance.GetDoubleJumpAttackData(GamePrefs.DoubleJumpLevel);
            return new(DoubleJumpBulletTemplate, data.GetDamage(PCInfo.Damage), data.Force, DoubleJumpBulletTime, DoubleJumpAttackTime,
                Effects.DoubleJumpAttack, DoubleJumpAttackSound);
        }
    }

    /// <summary>The moments of the blows of a combo.</summary>
    /// <param name="level">0 for the saved one.</param>
    public BRATime[] GetGroundAttackDatas(int level) => AttackConfig.GetAttackDatas(level);

    // For the hero page
    public float[] GroundAttackReadyTimes(int level) => [.. GetGroundAttackDatas(level).Select(static time => time.Ready)];
    public float[] GroundAttackBulletTimes(int level) => [.. GetGroundAttackDatas(level).Select(static time => time.Bullet)];

    /// <summary>None for levels that only run.</summary>
    public RunAttackData? GetRunAttackData(int level) => level is > 1 and <= Configs.RunAttackMaxLevel ? RunAttackDatas[level - 2] : null;

    public RunAttackDataAdapter? GetRunAttackDataAdapter(int level) => GetRunAttackData(level) is { } data
        ? new(data.Of(PCInfo.Damage), Effects.RunAttacks[level - 2], Effects.AirAttackDamages[level - 1].Last)
        : null;

    /// <summary>The area of a dive, from 1.</summary>
    public Template? GetAirAttackBulletTemplate(int hit) => AirBullets.ElementAtOrDefault(hit - 1);

    /// <summary>None before the first and after the last level.</summary>
    public GunData? GetGunData(int level) => AttackConfig.GetGunData(level);

    /// <param name="holdThrowLevel">Below 1 for the saved one.</param>
    public float GetFallSlideDistance(int holdThrowLevel) => AttackConfig.GetThrowFallSlideDistance(holdThrowLevel);

    // The last blow has the critical bonus.
    private static T[] MakeHits<T>(BulletData[] blows, Func<int, int, int, T> make) => [.. blows.Select((blow, i) =>
    {
        var (damage, isLast) = (blow.GetDamage(PCInfo.Damage), i == blows.Length - 1);
        return make(isLast ? PCInfo.CriticalInfo.GetFinal(damage) : damage, blow.Force, i);
    })];
}
