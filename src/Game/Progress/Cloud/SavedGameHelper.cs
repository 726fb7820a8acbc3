/*
 * Passes sign-in and the reading and writing of one named save on to Services.Games, turning text
 * into UTF-8 bytes on the way out and back into text on the way in. Results arrive through
 * callbacks; null bytes are reported as false with null text.
 */
using System.Text;

namespace WildFive;

/// <summary>The one saved game that the player's account holds.</summary>
public static class SavedGameHelper
{
    public const string Filename = "savedGame";

    public static GameService SavedGameClient => Services.Games;
    public static bool Authenticated => Services.Games.SignedIn;
    public static string? UserID => Services.Games.PlayerId;

    public static void Initialize() => Services.Games.Begin(savedGames: true);
    public static void Authenticate(Callback<bool> callback) => Services.Games.SignIn(callback);
    public static void SignOut() => Services.Games.SignOut();

    /// <summary>Of two versions the newer one.</summary>
    public static void LoadGameData(Callback<bool, string?> callback) =>
        SavedGameClient.Read(Filename, bytes => callback(bytes != null, bytes == null ? null : Encoding.UTF8.GetString(bytes)));

    /// <summary>
    /// Without a callback the text is written all the same, but nobody learns the outcome.
    /// </summary>
    public static void SaveGameData(string text, Callback<bool>? callback) =>
        SavedGameClient.Write(Filename, Encoding.UTF8.GetBytes(text), success => callback?.Invoke(success));
}
