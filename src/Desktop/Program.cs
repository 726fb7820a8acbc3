using WildFive;
using WildFive.Desktop;

if (Display.Missing() is { } reason)
{
    Console.Error.WriteLine(reason);
    return 3;
}
using var window = new Window();
window.Run();
return 0;
