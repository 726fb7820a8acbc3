namespace WildFive;

/// <summary>The three stars of a stage.</summary>
[Flags]
public enum StarFlag { None = 0, Star1 = 1, Star2 = 2, Star3 = 4 }

/// <summary>One of the stage's stars. Where it was taken before lies a large coin.</summary>
public sealed class Star(StarFlag flag = StarFlag.Star1) : Component
{
    /// <summary>What the stage had before this run, and what it has by now.</summary>
    public static StarFlag BeginStarFlag { get; private set; }
    public static StarFlag CollectedStarFlag { get; private set; }

    public StarFlag Flag => flag;

    public static void InitStarFlag(StarFlag beginStar, StarFlag collectedStar) => (BeginStarFlag, CollectedStarFlag) = (beginStar, collectedStar);

    protected override void Started()
    {
        if ((CollectedStarFlag & flag) == 0) return;
        ItemManager.CreateStaticItem(Node.Position, ItemType.Coin, Configs.CoinMaxLevel);
        Node.Destroy();
    }

    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        SoundManager.PlaySound(SoundManager.CollectStar);
        EffectFactory.FXStarCollect.Create(Node.Position);
        Node.Active = false;
        var before = CollectedStarFlag;
        CollectedStarFlag |= flag;
        StarCollectPopup.CreateStarCollectPopup(before, CollectedStarFlag);
        Messenger.Broadcast(EventID.StarCollected, Node);
    }
}

/// <summary>The key of a stage: a trophy, saved at once.</summary>
public sealed class Key : Component
{
    protected override void Started()
    {
        if (GamePrefs.IsKeyCollected(MainGame.CurrentZone, MainGame.CurrentStage)) Node.Destroy();
    }

    protected override void Touched(ContactBox other)
    {
        if (!other.IsPlayer()) return;
        SoundManager.PlaySound(SoundManager.CollectKey);
        GamePrefs.SetKeyCollected(MainGame.CurrentZone, MainGame.CurrentStage, true);
        EffectFactory.KeyCollected.Create(Node.Position);
        Node.Destroy();
    }
}
