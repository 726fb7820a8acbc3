/*
 * Keeps one saved game in memory in place of a cloud. Callbacks are answered before the call
 * returns, so a test can check the outcome at once, and the object outlasts a World that is
 * replaced.
 */
using System.Text;

namespace WildFive.Tests;

/// <summary>An account whose saved game several devices share.</summary>
internal sealed class Account(string? id = "anna") : GameService
{
    private byte[]? _saved = [];

    public string Record
    {
        get => Encoding.UTF8.GetString(_saved ?? []);
        set => _saved = Encoding.UTF8.GetBytes(value);
    }

    public bool Refuses { get; set; }
    public override bool SignedIn => true;
    public override string? PlayerId => id;

    public override void SignIn(Callback<bool> callback) => callback(true);
    public override void Read(string name, Callback<byte[]?> callback) => callback(_saved);

    public override void Write(string name, byte[] bytes, Callback<bool> callback)
    {
        // A refused write leaves the earlier bytes, so the next Read still gives the last game
        // that was accepted.
        if (!Refuses) _saved = bytes;
        callback(!Refuses);
    }
}
