/*
 * Hands the hero, the limits and the tune to the game's shared managers once the scene has
 * started.
 */
namespace WildFive;

/// <summary>Begins the meadow: its limits, its tune, its hero.</summary>
public sealed class MeadowStage(Player hero, float left, float right) : Component
{
    protected override void Started()
    {
        MainGame.MainPlayer = hero;
        // Must exist by now; Build puts it on the Camera node.
        var camera = CameraManager.Instance!;
        (camera.DeadBoundLeft, camera.DeadBoundRight, camera.DeadBoundBottom, camera.DeadBoundTop) = (left, right, Camera.UsualHalfHeight, Camera.UsualHalfHeight);
        camera.OnStart();
        SoundManager.Instance.Init();
        SoundManager.Song = Songs.Meadow;
        SoundManager.PlayMusic();
    }
}
