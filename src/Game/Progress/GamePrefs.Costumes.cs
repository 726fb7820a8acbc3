/*
 * Keeps the chosen hat and shirt and the state of the costumes. The states live in the record and
 * again in two arrays, which InitItemClother copies from it. Ownership is asked of the arrays, so
 * they must be filled first, and filled again when another record comes into use.
 */
namespace WildFive;

// Hats and shirts by costume. Everybody owns the first of both.
public static partial class GamePrefs
{
    public static int PlayerHatIndex
    {
        // Were NumCostume 5, a stored 9 would read as 4 and a stored -2 as 0.
        get => Math.Clamp(Data.CurrentHat.Value, 0, Configs.NumCostume - 1);
        set => Data.CurrentHat.Value = Math.Clamp(value, 0, Configs.NumCostume - 1);
    }

    public static int PlayerShirtIndex
    {
        get => Math.Clamp(Data.CurrentShirt.Value, 0, Configs.NumCostume - 1);
        set => Data.CurrentShirt.Value = Math.Clamp(value, 0, Configs.NumCostume - 1);
    }

    public static void InitItemClother()
    {
        InitItemHat();
        InitItemShirt();
    }

    public static void InitItemHat() => _stateItemHats = [StateCanUse, .. Enumerable.Range(1, Configs.NumCostume - 1).Select(GetHatState)];
    public static void InitItemShirt() => _stateItemShirts = [StateCanUse, .. Enumerable.Range(1, Configs.NumCostume - 1).Select(GetShirtState)];

    public static int GetHatState(int index) => Data.Hats.GetValue(index);
    /// <summary>
    /// Writes the record alone; IsHatOwned answers from the array and sees the change after
    /// InitItemHat.
    /// </summary>
    public static void SetHatState(int index, int state) => Data.Hats.SetValue(index, state);
    public static int GetShirtState(int index) => Data.Shirts.GetValue(index);
    public static void SetShirtState(int index, int state) => Data.Shirts.SetValue(index, state);

    public static bool IsHatOwned(int index) => _stateItemHats[index] >= StateCanUse;
    public static bool IsShirtOwned(int index) => _stateItemShirts[index] >= StateCanUse;
    public static bool IsComboOwned(int index) => IsHatOwned(index) && IsShirtOwned(index);

    public static void PurchaseHat(int index)
    {
        // Without this return a piece in StateUsing would fall back to StateCanUse.
        if (IsHatOwned(index)) return;
        _stateItemHats[index] = StateCanUse;
        SetHatState(index, StateCanUse);
    }

    public static void PurchaseShirt(int index)
    {
        if (IsShirtOwned(index)) return;
        _stateItemShirts[index] = StateCanUse;
        SetShirtState(index, StateCanUse);
    }
}
