using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace WildFive.Desktop;

/// <summary>Why the game cannot begin. Published for Windows it has no console that could say so, and a box does.</summary>
internal static unsafe partial class Refusal
{
    public const int ExitCode = 3;

    private const string NoOpenGL = "Wild Five needs OpenGL 3.3. Please install the newest driver for your graphics card.";
    private const uint ErrorIcon = 0x10; // as Windows numbers it

    private static readonly string[] FromOpenGL = ["WGL: ", "GLX: ", "NSGL: "]; // on Windows, Linux and a Mac

    public static void Show(string reason)
    {
        Console.Error.WriteLine(reason);
        if (OperatingSystem.IsWindows()) ShowBox(0, reason, "Wild Five", ErrorIcon);
    }

    /// <summary>Without OpenGL the window library only writes a warning, goes on and crashes.</summary>
    public static void OpenWindow(int width, int height)
    {
        Raylib.SetTraceLogCallback(&Hear);
        Raylib.InitWindow(width, height, "Wild Five");
        Raylib.SetTraceLogCallback(null);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int level, sbyte* text, sbyte* values)
    {
        var warning = Logging.GetLogMessage((nint)text, (nint)values);
        Console.Error.WriteLine(warning);
        if (!Array.Exists(FromOpenGL, mark => warning.Contains(mark, StringComparison.Ordinal))) return;
        Show(NoOpenGL);
        Environment.Exit(ExitCode);
    }

    [LibraryImport("user32.dll", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowBox(nint owner, string text, string title, uint kind);
}
