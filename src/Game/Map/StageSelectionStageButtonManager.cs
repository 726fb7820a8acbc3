/*
 * Builds one group of stage buttons for each unlocked zone and plays their unlocking. Groups are
 * found by position, zone n being child n - 1 of the page root, and buttons likewise within their
 * group, so the order of children must not change. LazyInit has to run after progress is stored
 * and before a new zone's group is used; PreparePlayUnlock then hides the group until PlayUnlock
 * raises it.
 */
using System.Numerics;

namespace WildFive;

/// <summary>The stages of each open zone, on the road. They scroll along with the zones.</summary>
public sealed class StageSelectionStageButtonManager(PageNavigatior pageNavigator) : SimpleSingleton<StageSelectionStageButtonManager>
{
    public const float HideHeight = 800, ShowDuration = 0.5f; // units; s

    private const float FirstButton = 195, ButtonStep = 204;

    private Tween? _showTween;
    private float _originalPosY;

    private Widget Groups => pageNavigator.PageRoot;

    public void LazyInit()
    {
        // Starts after the groups that exist, so repeated calls add only what is missing: with 2
        // groups and 3 open zones, only zone 3 is built.
        for (var zone = Groups.Children.Count + 1; zone <= StageDataManager.NumZoneUnlocked(); zone++) ConstructStageButtons(zone);
        // Group 1 gives the resting height for all, so a raised group ends level with it.
        _originalPosY = Group(1).Place.Y;
        pageNavigator.UpdateNavigator();
    }

    public void ConstructStageButtons(int zoneIndex)
    {
        var group = (Widget)Templates.StageButtonGroup.Copy(Groups);
        group.Place += new Vector2(Canvas.PictureSize.X * (zoneIndex - 1), 0);
        for (var stage = 1; stage <= Configs.ZoneStages[zoneIndex - 1]; stage++)
        {
            var button = (Widget)Templates.StageButton.Copy(group);
            // Half the width is added because Place means the middle: left edges fall at 195, 399,
            // 603 and so on.
            button.Place = new(FirstButton + ButtonStep * (stage - 1) + button.Size.X / 2, 0);
            button.Get<StageButton>()!.Construct(zoneIndex, stage, pageNavigator.LinkedPageNavigator!.DragDetectPanel!);
        }
    }

    public StageButton GetStageButton(int zoneIndex, int stageIndex) => Group(zoneIndex).Children[stageIndex - 1].Get<StageButton>()!;
    public void ReInitStageButton(int zone, int stage) => GetStageButton(zone, stage).Reconstruct();
    public void LockStageManually(int zoneIndex, int stageIndex) => GetStageButton(zoneIndex, stageIndex).LockManually();
    public Timeline PlayUnlockStage(int zoneIndex, int stageIndex) => GetStageButton(zoneIndex, stageIndex).PlayUnlock();

    /// <summary>
    /// Hidden by scale alone; the group stays invisible until PlayUnlock sets it back to one.
    /// </summary>
    public void PreparePlayUnlock(int zoneIndex) => Group(zoneIndex).Scale = Vector2.Zero;

    /// <summary>They rise from below.</summary>
    public void PlayUnlock(int zoneIndex)
    {
        var group = Group(zoneIndex);
        (group.Scale, group.Place) = (Vector2.One, group.Place with { Y = -HideHeight });
        _showTween = group.PlaceYTo(_originalPosY, ShowDuration).Eased(Eases.OutBack);
    }

    protected override void Started() => LazyInit();

    protected override void Destroyed()
    {
        base.Destroyed();
        _showTween.SafeKill();
    }

    /// <summary>
    /// Zones count from 1. One whose group is not built yet is out of range here.
    /// </summary>
    private Widget Group(int zoneIndex) => (Widget)Groups.Children[zoneIndex - 1];
}
