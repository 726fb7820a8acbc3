namespace WildFive;

/// <summary>What a costume or a booster adds to a value.</summary>
public sealed record BonusData(int Bonus = 0, int BonusPercent = 0)
{
    public bool IsHaveBonus => Bonus > 0 || BonusPercent > 0;

    /// <summary>The addition alone, rounded down.</summary>
    public int GetBonusValue(int value) => Bonus + (int)MathF.Floor(BonusPercent / 100f * value);
}

/// <summary>A value with everything that is added to it.</summary>
public sealed class BonusInfo(int baseNumber, int bonus = 0, int bonusPercent = 0)
{
    public int Base { get; set; } = baseNumber;
    public int Bonus { get; set; } = bonus;
    public int BonusPercent { get; set; } = bonusPercent;

    public int FinalBonus => GetFinal(Base);
    public int Delta => FinalBonus - Base;

    public void AddBonus(int bonus, int bonusPercent) => (Bonus, BonusPercent) = (Bonus + bonus, BonusPercent + bonusPercent);
    public void AddBonus(BonusData bonus) => AddBonus(bonus.Bonus, bonus.BonusPercent);
    public void ClearBonus() => Bonus = BonusPercent = 0;

    /// <summary>The same additions on another base.</summary>
    public int GetFinal(int baseValue) => baseValue + Bonus + (int)MathF.Round((float)baseValue * BonusPercent * 0.01f);
}
