using WildFive;
using WildFive.Desktop;

if ((Display.Missing() ?? Window.MissingContent()) is { } reason)
{
    Console.Error.WriteLine(reason);
    return 3;
}
using var window = new Window();
if (args is ["--play", var name, .. var rest]) window.Play(Scripts.All[name], rest.FirstOrDefault());
else window.Run();
return 0;
