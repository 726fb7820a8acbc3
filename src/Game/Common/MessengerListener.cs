/*
 * Ties one listener to one event of Messenger and remembers how to take it off again. The owner
 * keeps a nullable field: the static Add makes the object on first use and hands over to AddAny,
 * which wraps the delegate in two closures, one that combines it into the event's group and one
 * that takes it out. _added guards both ways, so a second Add, or a Remove without an Add, returns
 * false and changes nothing.
 */
namespace WildFive;

/// <summary>One subscription that its owner can end without knowing whether it ever began.</summary>
public sealed class MessengerListener
{
    private EventID _eventID;
    private Func<Delegate?, Delegate?>? _removeFunc;
    private bool _permanent, _added;

    public static bool Add(ref MessengerListener? field, EventID eventID, Callback listener, bool permanent = false) =>
        (field ??= new()).Add(eventID, listener, permanent);
    public static bool Add<T>(ref MessengerListener? field, EventID eventID, Callback<T> listener, bool permanent = false) =>
        (field ??= new()).Add(eventID, listener, permanent);
    public static bool Add<T1, T2>(ref MessengerListener? field, EventID eventID, Callback<T1, T2> listener, bool permanent = false) =>
        (field ??= new()).Add(eventID, listener, permanent);
    public static bool Add<T1, T2, T3>(ref MessengerListener? field, EventID eventID, Callback<T1, T2, T3> listener, bool permanent = false) =>
        (field ??= new()).Add(eventID, listener, permanent);

    public static bool Remove(ref MessengerListener? field)
    {
        // A null field counts as nothing to remove; clearing it afterwards makes the next static
        // Add start with a new object.
        var removed = field?.Remove() ?? false;
        field = null;
        return removed;
    }

    public bool Add(EventID eventID, Callback listener, bool permanent) => AddAny(eventID, listener, permanent);
    public bool Add<T>(EventID eventID, Callback<T> listener, bool permanent) => AddAny(eventID, listener, permanent);
    public bool Add<T1, T2>(EventID eventID, Callback<T1, T2> listener, bool permanent) => AddAny(eventID, listener, permanent);
    public bool Add<T1, T2, T3>(EventID eventID, Callback<T1, T2, T3> listener, bool permanent) => AddAny(eventID, listener, permanent);

    /// <summary>False, and nothing changes, while an earlier subscription holds.</summary>
    public bool Add(EventID eventID, Delegate listener, Func<Delegate?, Delegate?> addFunc, Func<Delegate?, Delegate?> removeFunc, bool permanent)
    {
        if (_added) return false;
        // Runs before the fields are set, so if it throws, _added stays false and Remove has
        // nothing to undo.
        Messenger.AddListener(eventID, listener, addFunc, permanent);
        (_eventID, _removeFunc, _permanent, _added) = (eventID, removeFunc, permanent, true);
        return true;
    }

    public bool Remove()
    {
        if (!_added) return false;
        // The flag falls before Messenger is called, so a Remove that comes in again during that
        // call returns false.
        _added = false;
        Messenger.RemoveListener(_eventID, _removeFunc!, _permanent);
        return true;
    }

    private bool AddAny(EventID eventID, Delegate listener, bool permanent) =>
        Add(eventID, listener, group => Delegate.Combine(group, listener), group => Delegate.Remove(group, listener), permanent);
}
