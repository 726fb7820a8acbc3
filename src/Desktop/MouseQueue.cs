using System.Numerics;
using System.Runtime.InteropServices;

namespace WildFive.Desktop;

/// <summary>
/// What the mouse did and the window library has not read yet. Once it has, it tells only how the buttons stand then,
/// and nothing of a click that was shorter than a frame. On a Mac such a click stays unheard.
/// </summary>
internal static unsafe partial class MouseQueue
{
    private const int ButtonPress = 4, LeftButton = 1; // as X11 numbers them
    private const uint LeftButtonDown = 0x201, Stays = 0; // as Windows does

    private static Vector2? _found;

    /// <summary>Where the left button went down first; null when it did not. Nothing is taken out of the queue.</summary>
    public static Vector2? FirstPress => OperatingSystem.IsLinux() ? FindInX11() : OperatingSystem.IsWindows() ? FindInWindows() : null;

    private static Vector2? FindInX11()
    {
        _found = null;
        if (CurrentDisplay() is not 0 and var display) TakeFirst(display, out _, &Look, 0);
        return _found;
    }

    [UnmanagedCallersOnly]
    private static int Look(nint display, XEvent* waiting, nint argument)
    {
        if (waiting->Type == ButtonPress && waiting->Button == LeftButton) _found ??= new(waiting->X, waiting->Y);
        return 0; // not wanted: it stays
    }

    private static Vector2? FindInWindows() =>
        Peek(out var found, 0, LeftButtonDown, LeftButtonDown, Stays) != 0 ? new((short)found.Place, (short)(found.Place >> 16)) : null;

    [LibraryImport("libGL.so.1", EntryPoint = "glXGetCurrentDisplay")]
    private static partial nint CurrentDisplay();

    [LibraryImport("libX11.so.6", EntryPoint = "XCheckIfEvent")]
    private static partial int TakeFirst(nint display, out XEvent taken, delegate* unmanaged<nint, XEvent*, nint, int> isWanted, nint argument);

    [LibraryImport("user32.dll", EntryPoint = "PeekMessageW")]
    private static partial int Peek(out Message found, nint window, uint firstKind, uint lastKind, uint then);

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    private struct XEvent
    {
        [FieldOffset(0)] public int Type;
        [FieldOffset(64)] public int X;
        [FieldOffset(68)] public int Y;
        [FieldOffset(84)] public int Button;
    }

    private readonly record struct Message(nint Window, uint Kind, nint Keys, nint Place, uint Time, int ScreenX, int ScreenY);
}
