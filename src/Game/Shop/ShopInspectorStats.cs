namespace WildFive;

/// <summary>A row of numbers: what it is, how much, and how much more it could be.</summary>
public sealed class ShopInspectorStats(Label txtTitle, Label txtBase, Label txtPlus, Node iconContainer) : Component
{
    private const float IconScale = 0.6f, NumberSize = 32, WordSize = 24;

    private readonly Colour _plain = txtBase.Tint; // dark on paper

    /// <param name="plusStats">Shown only when it is more than 0; alone when there is nothing else.</param>
    public void Construct(ShopInspectorStatsType type, int baseStats, int plusStats)
    {
        SetUp(type);
        var isAlone = baseStats <= 0 && plusStats > 0;
        txtBase.Text = $"{(isAlone ? plusStats : baseStats)}";
        if (isAlone) txtBase.Tint = txtPlus.Tint;
        txtPlus.Text = $"+{plusStats}";
        txtPlus.Node.Active = plusStats > 0 && !isAlone;
    }

    public void Construct(ShopInspectorStatsType type, int baseStats) => Construct(type, baseStats, 0);

    public void Construct(ShopInspectorStatsType type, string message, bool isBetter)
    {
        SetUp(type);
        (txtBase.Size, txtBase.Text, txtBase.Tint, txtPlus.Node.Active) = (WordSize, message, isBetter ? txtPlus.Tint : _plain, false);
    }

    public void ConstructLock(ShopInspectorStatsType type)
    {
        Construct(ShopInspectorStatsType.Lock, "Locked", isBetter: false);
        txtTitle.Text = ShopConfig.Instance.GetInspectorData(type).Title;
    }

    private void SetUp(ShopInspectorStatsType type)
    {
        Node.Active = true;
        var data = ShopConfig.Instance.GetInspectorData(type);
        iconContainer.DestroyChildren();
        data.Icon.Copy(iconContainer).Scale = new(IconScale);
        (txtTitle.Text, txtBase.Tint, txtBase.Size) = (data.Title, _plain, NumberSize);
    }
}
