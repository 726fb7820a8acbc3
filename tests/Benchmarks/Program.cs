using WildFive.Benchmarks;

// dotnet run -c Release --project tests/Benchmarks [-- NAME ...]
var all = new (string Name, Action Run)[]
{
    ("contacts", ContactPhase.Run),
    ("walking", WalkingBodies.Run),
};

foreach (var (name, run) in all)
    if (args.Length == 0 || args.Contains(name)) run();
