/*
 * Fills one row of a stat and animates its numbers. One of the three Construct methods starts it,
 * and each counts up from 0 through PlayEaseValue. PlusBack comes after Construct, since it adds
 * up the two values stored there, and slides the plus onto the base.
 */
namespace WildFive;

/// <summary>A row that counts up what a hero has, and then what he has won.</summary>
public sealed class LevelUpStats(Node iconRoot, Label txtTitle, Label txtBase, Label txtPlus) : Component
{
    public const float Scale = 1.8f;
    public const float PunchScaleHalfDuration = 0.15f, ConstructDuration = 0.9f, PlusBackDuration = 0.5f, FadeInDuration = 0.3f; // s

    private int _base, _plus;

    /// <param name="delay">Seconds until it begins to count.</param>
    public void Construct(ShopInspectorStatsType type, int baseValue, int plusValue, float delay)
    {
        SetTitle(type);
        (_base, _plus) = (baseValue, plusValue);
        (txtBase.Text, txtPlus.Text) = ("0", $"+{plusValue}");
        // Hidden until the base has counted up, when the callback below shows it.
        txtPlus.Node.Active = false;
        PlayEaseValue("", baseValue, delay, fadeIn: true, () => txtPlus.SetShow(true));
    }

    /// <summary>Without anything won.</summary>
    public void ConstructRaw(ShopInspectorStatsType type, int value, float delay)
    {
        // The whole node is off until the delay is over, so this way needs no fade.
        Node.Active = false;
        SetTitle(type);
        txtBase.Text = "0";
        txtPlus.Node.Active = false;
        Node.After(delay, () => Node.Active = true, realTime: true);
        PlayEaseValue("", value, delay, fadeIn: false);
    }

    /// <summary>Only what is won; it has its own picture.</summary>
    public void ConstructSpecial(int value, float delay) => PlayEaseValue("+", value, delay, fadeIn: true);

    /// <summary>Adds what was won.</summary>
    public void PlusBack(float delay)
    {
        txtPlus.FadeTo(0, PlusBackDuration).Eased(Eases.Linear);
        // The sum replaces the base as the plus arrives on it, taken from the stored values and
        // not from the texts.
        txtPlus.Node.MoveLocalXTo(txtBase.Node.LocalPosition.X, PlusBackDuration).Eased(Eases.Linear).Delayed(delay)
            .OnDone(() => txtBase.Text = $"{_base + _plus}");
        // Starts as the plus arrives; two passes take the number up to 1.8 and back.
        txtBase.Node.ScaleTo(Scale, PunchScaleHalfDuration).Looped(2, Loop.BackAndForth).Delayed(delay + PlusBackDuration);
    }

    private void SetTitle(ShopInspectorStatsType type)
    {
        var data = ShopConfig.Instance.GetInspectorData(type);
        // Clears an earlier icon, so that a second call does not leave two.
        iconRoot.DestroyChildren();
        data.Icon.CreateLocal(iconRoot);
        txtTitle.Text = data.Title;
    }

    private void PlayEaseValue(string sign, int end, float delay, bool fadeIn, Action? onComplete = null)
    {
        Tween.Count(0, end, ConstructDuration, value => txtBase.Text = $"{sign}{value}").Eased(Eases.Linear).Delayed(delay).OwnedBy(Node)
            .OnDone(onComplete ?? Statics.DefaultCallback);
        // 0.9 / 0.15 gives 6 passes. The number must be even, or the text would stay at 1.8 times
        // its size; rounding keeps a quotient just below 6 from becoming 5.
        var pulses = (int)MathF.Round(ConstructDuration / PunchScaleHalfDuration);
        txtBase.Node.ScaleTo(Scale, PunchScaleHalfDuration).Looped(pulses, Loop.BackAndForth).Delayed(delay);
        if (!fadeIn) return;
        var group = Node.Get<Group>()!;
        // Set at once, so the row is invisible through its delay. A node without a Group fails
        // here.
        group.Alpha = 0;
        group.FadeTo(1, FadeInDuration).Delayed(delay);
    }
}
