/*
 * Times the stage selection at rest, then the making of two popups over it. Run loads the scene
 * and lets it go on for 20 seconds before anything is measured. Show and Opening share the world
 * and one draw list: Opening puts a frame of Show between making a popup and destroying it.
 */
using WildFive.Engine;

namespace WildFive.Benchmarks;

/// <summary>The menu at rest, and what it takes until a popup is there, without a window.</summary>
internal static class StillScreen
{
    private const float Frame = 1000f / 60; // ms
    private const float MostThatAllocate = 2; // percent: a clock writes its text once a second

    public static void Run()
    {
        Atlas.Load(Folder.Content.PathOf("Art/index.txt"));
        SoundIndex.Load(Folder.Content.PathOf("Sounds/index.txt"));
        using var world = new World();
        AllScenes.Define();
        Manager.Instance.Init();
        world.Frame();
        Scenes.Load(Constants.StageSelection);
        world.Run(20);
        var list = new DrawList();
        Report.Line("A frame of the menu at rest", Cost.Of(Show).Milliseconds, "ms", Frame / 10);
        Report.Line("Its frames in which anything is allocated", Cost.ShareThatAllocates(Show), "%", MostThatAllocate);

        Report.Line("Opening and closing a popup: a new level", Opening(static () => LevelUpPopup2.Create(3, flyIn: true)), "ms", Frame);
        Report.Line("The same with the menu of a stage", Opening(static () => StageMenu.Construct(GameManager.MainCanvas!.Node, 1, 1)), "ms", Frame);

        void Show()
        {
            world.Frame();
            world.Draw(list);
        }

        double Opening(Func<PopupBehaviour?> open) => Cost.Of(() =>
        {
            var popup = open();
            Show();
            // Destroyed within the same call, or the popups would pile up and each call would cost
            // more than the last. If none was made, only the frame is timed.
            popup?.Node.DestroyNow();
        }).Milliseconds;
    }
}
