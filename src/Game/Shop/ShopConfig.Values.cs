namespace WildFive;

public sealed partial record ShopConfig : IPackaged<ShopConfig>
{
    public static string Folder => "Configs/Shop";

    public static ShopConfig Values => new()
    {
        CostumeConfig = ShopCostumeConfig.Values,
        MiscConfig = ShopMiscConfig.Values,
        SkillConfig = new()
        {
            GroundAttacks = Skill(1, [0, 250, 600, 1200, 2000], Art.SkillAlexGroundAttack1, Art.SkillAlexGroundAttack2, Art.SkillAlexGroundAttack3,
                Art.SkillAlexGroundAttack4, Art.SkillAlexGroundAttack5),
            AirAttacks = Skill(1, [0, 400, 1000], Art.SkillAlexAirAttack1, Art.SkillAlexAirAttack2, Art.SkillAlexAirAttack3),
            RunAttacks = Skill(2, [150, 500, 1100], Art.SkillAlexRunAttack1, Art.SkillAlexRunAttack2, Art.SkillAlexRunAttack3),
            SpecialSkills = Skill(3, [300, 600, 1000, 1600, 2400], Art.SkillAlexSpecialSkill1, Art.SkillAlexSpecialSkill2,
                Art.SkillAlexSpecialSkill3, Art.SkillAlexSpecialSkill4, Art.SkillAlexSpecialSkill5),
            DoubleJumps = Skill(4, [250, 700, 1300], Art.SkillAlexDoubleJump1, Art.SkillAlexDoubleJump2, Art.SkillAlexDoubleJump3),
            HoldThrows = Skill(5, [300, 800, 1500], Art.SkillAlexHoldThrow1, Art.SkillAlexHoldThrow2, Art.SkillAlexHoldThrow3),
            Shootings = Skill(6, [400, 700, 1200, 1800, 2500], Art.SkillAlexShooting1, Art.SkillAlexShooting2, Art.SkillAlexShooting3,
                Art.SkillAlexShooting4, Art.SkillAlexShooting5),
            HoldActions = Skill(0, [0], Art.SkillAlexHoldAction1),
            SkillIcons = new() // ground, air, special, throw, gun, double jump, run, hold
            {
                [PlayerType.Clex] = [Art.SkillClexGroundAttack, Art.SkillClexAirAttack, Art.SkillClexSpecialSkill, Art.SkillClexHoldThrow,
                    Art.SkillClexShooting, Art.SkillClexDoubleJump, Art.SkillClexRunAttack],
                [PlayerType.Dlex] = [Art.SkillDlexGroundAttack, Art.SkillDlexAirAttack, Art.SkillDlexSpecialSkill, Art.SkillDlexHoldThrow,
                    Art.SkillDlexShooting, Art.SkillDlexDoubleJump, Art.SkillDlexRunAttack, Art.SkillDlexHoldAction],
                [PlayerType.Elex] = [Art.SkillElexGroundAttack, Art.SkillElexAirAttack, Art.SkillElexSpecialSkill, Art.SkillElexHoldThrow,
                    Art.SkillElexShooting, Art.SkillElexDoubleJump, Art.SkillElexRunAttack, Art.SkillElexHoldAction],
                [PlayerType.Flex] = [Art.SkillFlexGroundAttack, Art.SkillFlexAirAttack, Art.SkillFlexSpecialSkill, Art.SkillFlexHoldThrow,
                    Art.SkillFlexShooting, Art.SkillFlexDoubleJump, Art.SkillFlexRunAttack],
            },
        },
        InspectorStatsDatas =
        [
            new(Art.StatHealth, "Health"),
            new(Art.StatMana, "Mana"),
            new(Art.StatDamage, "Damage"),
            new(Art.StatCritical, "Critical"),
            new(Art.StatGunDamage, "Gun damage"),
            new(Art.StatAmmo, "Ammo"), new(Art.StatCombo, "Combo"), new(Art.StatAutoFire, "Auto fire"), new(Art.StatPiercing, "Piercing"),
            new(Art.StatLocked, "Locked"),
            new(Art.StatDoubleJump, "Double jump"),
            new(Art.StatRocket, "Rocket"),
            new(Art.StatRun, "Run"),
            new(Art.StatShield, "Shield"),
            new(Art.StatManaSteal, "Mana steal"),
        ],
    };

    private static ShopSkillData[] Skill(int unlockLevel, int[] coins, params Sprite[] icons) =>
        [.. icons.Zip(coins, (icon, price) => new ShopSkillData(icon, price == 0 ? new(BuyType.Free) : new(BuyType.Coin, price), unlockLevel))];
}
