namespace WildFive;

/// <summary>The areas of a stage, played one after another from left to right.</summary>
public sealed class Stage : Component
{
    private readonly List<Area> _areas = [];
    private MessengerListener? _onAreaFinished, _onCheckpoint;

    public int TotalArea => _areas.Count;
    public int CurrentAreaIndex { get; private set; }
    public Enemy? LastDiedEnemy => _areas.LastOrDefault()?.TargetWave?.LastDiedEnemy;
    public Area? CurrentArea => _areas.ElementAtOrDefault(CurrentAreaIndex);

    /// <summary>What closes the way back and the way on. A new one takes the place of the old.</summary>
    public Node? LastMinBlock
    {
        get;
        set => Replace(ref field, value);
    }

    public Node? LastMaxBlock
    {
        get;
        set => Replace(ref field, value);
    }

    /// <param name="areaIndex">Where the hero goes on; the nearest checkpoint decides.</param>
    public void Construct(int areaIndex)
    {
        foreach (var child in Node.Children)
        {
            if (!child.Active || child.Get<Area>() is not { } area) continue;
            area.Construct(this, _areas.Count + 1);
            _areas.Add(area);
        }
        CurrentAreaIndex = FindStart(Math.Clamp(areaIndex, 0, Math.Max(0, _areas.Count - 1)));
        for (var i = 0; i < _areas.Count; i++)
        {
            _areas[i].Node.Active = i <= CurrentAreaIndex;
            if (i < CurrentAreaIndex) _areas[i].OnSkip();
        }
        if (CurrentAreaIndex > 0) PlaceHero(_areas[CurrentAreaIndex]);
        MessengerListener.Add<Area>(ref _onAreaFinished, EventID.AreaFinished, _ => OnAreaFinished());
        MessengerListener.Add<Checkpoint>(ref _onCheckpoint, EventID.CheckpointTriggered, SaveCheckpoint);
    }

    public void Play() => CurrentArea?.OnEnter();

    public bool IsLast(Area area) => _areas[^1] == area;

    /// <summary>Closed ends hold whoever was inside before this step, whatever has pushed, thrown or carried him since. Who is outside may come in.</summary>
    public void KeepInside(Entity body)
    {
        const float padding = Configs.CollisionPadding;
        if (Closed(LastMaxBlock) is { } max && body.LastPosition.X < max.Left() && body.ColliderRight > max.Left())
            body.Node.TranslateX(max.Left() - padding - body.ColliderRight);
        if (Closed(LastMinBlock) is { } min && body.LastPosition.X > min.Right() && body.ColliderLeft < min.Right())
            body.Node.TranslateX(min.Right() + padding - body.ColliderLeft);
    }

    /// <summary>Whether the way on is closed right before it.</summary>
    public bool IsHeldUp(Entity body) => Closed(LastMaxBlock) is { } max && max.Left() - body.ColliderRight < Configs.TileWidth;

    protected override void Destroyed()
    {
        MessengerListener.Remove(ref _onAreaFinished);
        MessengerListener.Remove(ref _onCheckpoint);
    }

    private static ContactBox? Closed(Node? end) => end is { ActiveInTree: true } ? end.Get<ContactBox>() : null;

    private static void Replace(ref Node? block, Node? other)
    {
        block.OrNone().SetShow(false);
        block = other;
        other.SetShow(true);
    }

    // Downwards first, but never in the first area.
    private int FindStart(int index)
    {
        for (var i = index; i > 0; i--)
            if (_areas[i].HasCheckpoint()) return i;
        for (var i = index + 1; index > 0 && i < _areas.Count; i++)
            if (_areas[i].HasCheckpoint()) return i;
        return index;
    }

    // He is in it already: it begins at once, so that the camera finds its bounds, and its first foes are there before the picture opens.
    private static void PlaceHero(Area area)
    {
        area.Node.DestroyChild("Start");
        var checkpoint = area.Node.AllBelow<Checkpoint>(inactive: true).FirstOrDefault();
        checkpoint?.Construct(on: true);
        if (MainGame.MainPlayer is { } hero)
            hero.Node.Position = (checkpoint?.Node ?? area.Node).Position + new System.Numerics.Vector3(Configs.PlayerCheckpointOffsetX, 0, 0);
    }

    private void OnAreaFinished()
    {
        if (CurrentAreaIndex == _areas.Count - 1)
        {
            Messenger.Broadcast(EventID.StageFinished);
            return;
        }
        CurrentAreaIndex++;
        CurrentArea!.Node.Active = true;
        CurrentArea.OnEnter();
    }

    private static void SaveCheckpoint(Checkpoint checkpoint)
    {
        if (MainGame.MainPlayer is not { } hero) return;
        StageDataManager.SetCheckpoint(GamePrefs.CurrentZone, GamePrefs.CurrentStage, checkpoint.Id, (int)Star.CollectedStarFlag, hero.Hp,
            hero.TotalHp, hero.Mana, hero.TotalMana, hero.Ammo, hero.TotalAmmo,
            GameManager.EnableBoosterDamage, GameManager.EnableBoosterShield ? hero.ShieldCmp.Count : -1, GameManager.EnableBoosterMana
                ? hero.ExtraManaCmp.Count : -1, hero.PlayerType);
    }
}
