/*
 * Reads the command line, puts the wanted subject into a window and either opens the Viewer or
 * keeps one picture. The display is checked before any window is made. It returns 3 without a
 * usable display, 2 with the usage text for a missing or unknown subject, and otherwise 0.
 */
using WildFive.Desktop;
using WildFive.Look;

const string Usage = """
    dotnet run --project tools/Look -- <what> [--at seconds --shot picture.png] [--inside]

    <what> is a sketch, a scene such as Stage1_3, or a figure such as Wolf, whose clips are then shown; "Wolf attack" shows only those.
    P holds time, . takes one step, F1 (or --inside) shows boxes and states, F5 makes content anew.
    F2 shows all values that can be tuned; a right click on something, its own.
    """;

// The subject ends at the first word with two dashes, so options must come after it.
var words = args.TakeWhile(static word => !word.StartsWith("--")).ToArray();
var picture = Option("--shot");
string? Option(string name) => Array.IndexOf(args, name) is >= 0 and var i && i + 1 < args.Length ? args[i + 1] : null;

if (Display.Missing() is { } reason)
{
    Console.Error.WriteLine(reason);
    return 3;
}
using var window = picture == null ? new Window() : new Window(1920, 1080);
if (words.Length == 0 || !Subjects.Show(words))
{
    Console.Error.WriteLine($"{Usage}\nSketches: {string.Join(", ", Subjects.Sketches.Select(static type => type.Name))}");
    return 2;
}
new Node("Inside") { new InsideView() }.Attach(null);
InsideView.Shown = args.Contains("--inside");
if (picture == null) new Viewer(window, words).Run();
else
    window.Play(world =>
    {
        // Without --at the picture is taken at second 0.
        world.Run(float.Parse(Option("--at") ?? "0"));
        world.KeepPicture(picture);
    }, pictures: ".", seen: false);
return 0;
