using WildFive;
using WildFive.Desktop;
using WildFive.Engine;

// The window library can't open a path with letters that this Windows has no code for; from here on, all names are plain.
if (args.Length == 0) (Environment.CurrentDirectory, Folder.Content) = (AppContext.BaseDirectory, new("content"));
if ((Display.Missing() ?? Window.MissingContent()) is { } reason)
{
    Refusal.Show(reason);
    return Refusal.ExitCode;
}
using var window = new Window();
if (args is ["--play", var name, .. var rest]) window.Play(Scripts.All[name], rest.FirstOrDefault());
else window.Run();
return 0;
