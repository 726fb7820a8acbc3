using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace WildFive.Desktop;

/// <summary>The window library ends the process when there is nothing to open a window on, so this is found out first.</summary>
internal static partial class Display
{
    private const string HowToGetOne = " On Debian: apt-get update && apt-get install -y --no-install-recommends xvfb";

    /// <summary>Why no window can open; null when one can. Without a screen, a virtual one is started where possible.</summary>
    public static string? Missing()
    {
        if (!OperatingSystem.IsLinux()) return null;
        if (!NativeLibrary.TryLoad("libX11.so.6", out _) || !NativeLibrary.TryLoad("libGL.so.1", out _))
            return "Wild Five cannot open a window: libX11 or libGL is missing." + HowToGetOne;

        var display = Environment.GetEnvironmentVariable("DISPLAY");
        if (string.IsNullOrEmpty(display))
        {
            display = StartVirtual();
            if (display == null) return "Wild Five found no display and no Xvfb to make one." + HowToGetOne;
            SetNative("DISPLAY", display, 1);
        }
        return Open(display) == 0 ? $"Wild Five cannot reach the display {display}." : null; // stays open: Xvfb ends with its last client
    }

    private static string? StartVirtual()
    {
        try
        {
            var start = new ProcessStartInfo("Xvfb", "-displayfd 1 -screen 0 1920x1080x24 -nolisten tcp -terminate")
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            };
            return Process.Start(start)?.StandardOutput.ReadLine() is { Length: > 0 } number ? ":" + number : null;
        }
        catch (Win32Exception)
        {
            return null;
        }
    }

    // The setter of .NET does not reach native code.
    [LibraryImport("libc", EntryPoint = "setenv", StringMarshalling = StringMarshalling.Utf8)]
    private static partial int SetNative(string name, string value, int overwrite);

    [LibraryImport("libX11.so.6", EntryPoint = "XOpenDisplay", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Open(string name);
}
