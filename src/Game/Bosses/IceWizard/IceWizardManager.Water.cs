using System.Numerics;

namespace WildFive;

// Water and what it breaks and carries. Heights are local ones.
public sealed partial class IceWizardManager
{
    private const int RaftColumns = 2;

    private readonly List<WoodenPlatform> _woodenPlatforms = [];
    private BreakPlatform[] _breakPlatforms = [];
    private float _originalWaterY, _originalWoodenPlatformY;
    private Tween? _waterTween, _woodenPlatformTween;

    /// <summary>Back to where the stage has placed it.</summary>
    public void ResetWater()
    {
        water.Children[0].Active = true;
        KillTweens();
        water.SetLocalPositionY(_originalWaterY);
        woodenPlatformRoot.SetLocalPositionY(_originalWoodenPlatformY);
    }

    /// <summary>So many rafts stay away, the others lie ready.</summary>
    public void SetEnabledRandomWoodenPlatform(int numDeactive)
    {
        _woodenPlatforms.Shuffle();
        for (var i = 0; i < _woodenPlatforms.Count; i++)
        {
            _woodenPlatforms[i].SetEnabled(i >= numDeactive);
            if (i >= numDeactive) EffectManager.PlayPlatformAppearEffect(_woodenPlatforms[i].Node, RaftColumns);
        }
    }

    /// <returns>How long it takes, in seconds.</returns>
    public float MoveUpWater(float height, float speed)
    {
        KillTweens();
        var duration = Math.Abs(height - _originalWaterY) / speed;
        _waterTween = water.MoveLocalYTo(height, duration).Eased(Eases.Linear).OnUpdated(() => BreakPlatforms(water.LocalPosition.Y));
        _woodenPlatformTween = woodenPlatformRoot.MoveLocalYTo(height, duration).Eased(Eases.Linear);
        return duration;
    }

    /// <summary>The rafts follow later and break on the floor. All else comes back when the hall is dry.</summary>
    /// <returns>How long the water takes, in seconds.</returns>
    public float MoveDownWater(float waterSpeed, float woodenPlatformDelay, float woodenPlatformSpeed)
    {
        KillTweens();
        var duration = Math.Abs(water.LocalPosition.Y - _originalWaterY) / waterSpeed;
        _waterTween = water.MoveLocalYTo(_originalWaterY, duration).Eased(Eases.Linear).OnDone(() =>
        {
            water.Children[0].Active = false;
            foreach (var platform in _breakPlatforms) platform.SetEnabled(true);
        });
        var woodenDuration = Math.Abs(woodenPlatformRoot.LocalPosition.Y - _originalWoodenPlatformY) / woodenPlatformSpeed;
        _woodenPlatformTween = woodenPlatformRoot.MoveLocalYTo(_originalWoodenPlatformY, woodenDuration).Eased(Eases.Linear)
            .Delayed(woodenPlatformDelay).OnUpdated(() =>
        {
            if (woodenPlatformRoot.Position.Y <= Node.Position.Y) EnableWoodenPlatforms(false);
        });
        return duration;
    }

    /// <summary>Along the lower edge of the picture.</summary>
    /// <param name="delayBeforeDestroy">Seconds of real time.</param>
    public void SpawnWaterWarning(Template? template, float delayBeforeDestroy)
    {
        if (template?.CreateLocal(Node) is not { } warning) return;
        warning.Position = new(Node.Position.X, CameraManager.CameraBottom, 0);
        warning.After(delayBeforeDestroy, warning.Destroy, realTime: true);
    }

    private void Flood()
    {
        _originalWoodenPlatformY = woodenPlatformRoot.LocalPosition.Y;
        _woodenPlatforms.AddRange(woodenPlatformRoot.AllBelow<WoodenPlatform>());
        EnableWoodenPlatforms(false);
        water.Below<WaterController>()?.Construct(WaterSize.X, WaterSize.Y, 0, Colour.White);
        _originalWaterY = water.LocalPosition.Y;
        water.SetLocalPositionY(config.WaterStartHeight);
        _breakPlatforms = [.. breakPlatformRoot.AllBelow<BreakPlatform>()];
        foreach (var platform in _breakPlatforms) platform.SetEnabled(false);
        BreakPlatforms(config.WaterStartHeight);
    }

    private void EnableWoodenPlatforms(bool enabled)
    {
        foreach (var platform in _woodenPlatforms) platform.SetEnabled(enabled);
    }

    // They come back only when the hall is dry.
    private void BreakPlatforms(float height)
    {
        foreach (var platform in _breakPlatforms)
        {
            if (!platform.IsEnabled || platform.Node.LocalPosition.Y > height) continue;
            platform.ForceBreak();
            platform.SetEnabled(false);
        }
    }

    private void KillTweens()
    {
        _waterTween.SafeKill();
        _woodenPlatformTween.SafeKill();
    }
}
