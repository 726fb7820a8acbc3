/*
 * Hands a node's AfterFrame to a callback that can be swapped at any time.
 */
using System.Diagnostics.CodeAnalysis;

namespace WildFive;

/// <summary>Calls back after every frame.</summary>
public sealed class LateUpdateCallback : Component
{
    private Callback _callback = Statics.DefaultCallback;

    [AllowNull]
    public Callback Callback
    {
        get => _callback;
        // Null becomes the default, so AfterFrame needs no check.
        set => _callback = value ?? Statics.DefaultCallback;
    }

    protected override void AfterFrame() => _callback();
}
