namespace WildFive.Engine;

/// <summary>Tuned values or a catalogue that ship with the game, written in C#.</summary>
public interface IPackaged<out T> where T : class, IPackaged<T>
{
    static abstract string Folder { get; }

    /// <summary>Made anew each time it is read, so an edit in the running game counts after <see cref="Assets.Refresh"/>.</summary>
    static abstract T Values { get; }
}
