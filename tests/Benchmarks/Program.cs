using WildFive.Benchmarks;

// dotnet run -c Release --project tests/Benchmarks [-- NAME ...]; without a screen, put xvfb-run -a in front.
if (args is [FirstPicture.Argument, var program])
{
    FirstPicture.Show(program);
    return;
}

var all = new (string Name, Action Run)[]
{
    ("contacts", ContactPhase.Run),
    ("walking", WalkingBodies.Run),
    ("soldiers", ChasingSoldiers.Run),
    ("tweens", RunningTweens.Run),
    ("stage", SteadyStage.Run),
    ("hero", HeroAtWork.Run),
    ("wins", WonStages.Run),
    ("view", FullView.Run),
    ("screens", StillScreen.Run),
    ("sprites", SortedSprites.Run),
    ("start", FirstPicture.Run),
    ("pages", StagePages.Run),
    ("save", SavedGame.Run),
};

foreach (var (name, run) in all)
    if (args.Length == 0 || args.Contains(name)) run();
