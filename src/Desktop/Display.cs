using System.ComponentModel;
using System.Diagnostics;
using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Desktop;

/// <summary>The window library ends the process when there is nothing to open a window on, so this is found out first.</summary>
internal static partial class Display
{
    private const string HowToGetOne = " On Debian: apt-get update && apt-get install -y --no-install-recommends xvfb";

    private static nint _display; // stays open: Xvfb ends with its last client

    /// <summary>In pixels. A magnified desktop has fewer than its monitor, and the window library tells only the monitor's.</summary>
    public static Vector2 Size => _display == 0 ? new(float.MaxValue) : new(GetWidth(_display, 0), GetHeight(_display, 0));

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
        _display = Open(display);
        return _display == 0 ? $"Wild Five cannot reach the display {display}." : null;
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

    [LibraryImport("libX11.so.6", EntryPoint = "XDisplayWidth")]
    private static partial int GetWidth(nint display, int screen);

    [LibraryImport("libX11.so.6", EntryPoint = "XDisplayHeight")]
    private static partial int GetHeight(nint display, int screen);
}
