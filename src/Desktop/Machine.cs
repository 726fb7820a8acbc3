using System.ComponentModel;
using System.Diagnostics;
using System.Net.NetworkInformation;
using WildFive.Engine;

namespace WildFive.Desktop;

/// <summary>The player's own machine.</summary>
internal sealed class Machine : IMachine
{
#pragma warning disable RS0030 // this is where the date comes from
    public DateTime Now => DateTime.Now;
#pragma warning restore RS0030

    public bool IsOnline => NetworkInterface.GetIsNetworkAvailable();

    public static Folder PlayersFolder
    {
        get
        {
            var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
            return new(Path.Combine(home == "" ? AppContext.BaseDirectory : home, "WildFive"));
        }
    }

    /// <summary>Null while another game plays with the same files. The system lets go of them when this one ends, however it ends.</summary>
    public static IDisposable? HoldPlayersFolder()
    {
        const string Name = "running";
        if (!PlayersFolder.Exists(Name) && !PlayersFolder.Write(Name, "")) return Stream.Null; // the player hears of it when the first save fails
        try
        {
            return File.Open(PlayersFolder.PathOf(Name), FileMode.Open, FileAccess.Read, FileShare.None);
        }
        catch (UnauthorizedAccessException) // another user has left it there; nobody need be playing
        {
            return Stream.Null;
        }
        catch (IOException)
        {
            return null;
        }
    }

    // The address is one argument of one program: no shell reads it.
    public bool Open(Uri page)
    {
        var start = OperatingSystem.IsWindows() ? new ProcessStartInfo(page.AbsoluteUri) { UseShellExecute = true }
            : new ProcessStartInfo(OperatingSystem.IsMacOS() ? "open" : "xdg-open", [page.AbsoluteUri]);
        try
        {
            Process.Start(start)?.Dispose();
            return true;
        }
        catch (Win32Exception)
        {
            return false;
        }
    }
}
