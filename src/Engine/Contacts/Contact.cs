/*
 * Carries one touch between two boxes from Begin through GoOn to End, and passes each moment to
 * the components of both nodes. A component may end the contact while it is being told, so IsOver
 * is checked between the calls. Begin sets everything anew, so an ended contact can be used again.
 */
namespace WildFive.Engine;

/// <summary>Two boxes that touch. Both sides hear how it begins, goes on and ends.</summary>
internal sealed class Contact
{
    /// <summary>
    /// Set once a side has heard the beginning and the contact still stood; End tells only such
    /// sides.
    /// </summary>
    private bool _oneKnows, _otherKnows;

    public ContactBox One { get; private set; } = null!; // set by Begin
    public ContactBox Other { get; private set; } = null!;
    public bool IsOver { get; private set; }

    public void Begin(ContactBox one, ContactBox other)
    {
        (One, Other, IsOver, _oneKnows, _otherKnows) = (one, other, false, false, false);
        // Listed before anyone is told, so that an answer that ends it finds it in both lists.
        one.Contacts.Add(this);
        other.Contacts.Add(this);
        Begin(one, other, ref _oneKnows);
        Begin(other, one, ref _otherKnows);
    }

    public void GoOn()
    {
        Tell(One, Other, Callbacks.Touching);
        // If One's answer ended it, Other must not hear of touching after the parting.
        if (!IsOver) Tell(Other, One, Callbacks.Touching);
    }

    public void End()
    {
        if (IsOver) return;
        // Comes before the telling, so that an answer calling End again returns at once.
        Forget();
        if (_oneKnows) Tell(One, Other, Callbacks.Parted);
        if (_otherKnows) Tell(Other, One, Callbacks.Parted);
    }

    /// <summary>Ends without a word.</summary>
    public void Forget()
    {
        IsOver = true;
        One.Contacts.Remove(this);
        Other.Contacts.Remove(this);
    }

    public static bool IsHeardBy(ContactBox box)
    {
        var parts = box.Node.Components;
        for (var i = 0; i < parts.Count; i++)
            if (parts[i].HearsContacts) return true;
        return false;
    }

    // Whoever ends it by his answer hears the end after the beginning.
    private void Begin(ContactBox who, ContactBox of, ref bool knows)
    {
        Tell(who, of, Callbacks.Touched);
        if (IsOver) Tell(who, of, Callbacks.Parted);
        else knows = true;
    }

    private static void Tell(ContactBox who, ContactBox of, Callbacks kind)
    {
        var parts = who.Node.Components;
        for (var i = 0; i < parts.Count; i++)
        {
            var part = parts[i];
            if ((part.Hears & kind) == 0) continue;
            try
            {
                Component.Calls.Tell(part, of, kind);
            }
            catch (Exception fault)
            {
                // One component's fault is logged, and the others still hear.
                Log.Fault(part, fault);
            }
        }
    }
}
