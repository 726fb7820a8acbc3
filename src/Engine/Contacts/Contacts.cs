using System.Numerics;

namespace WildFive.Engine;

/// <summary>Tells boxes what they touch, once per step, and answers who is where. Bodies move themselves; nothing is pushed here.</summary>
public static class Contacts
{
    /// <summary>For bodies that fall, in world units/s².</summary>
    public const float Gravity = -9.81f;

    /// <summary>Boxes this near touch, in world units.</summary>
    public const float Reach = 0.01f;

    private static readonly BoxGrid Grid = new();
    private static readonly List<ContactBox> MovedBoxes = [], Misplaced = [], Interrupted = [], Found = [];
    private static readonly List<Contact> Lasting = [];
    private static readonly Stack<Contact> Free = [];
    private static readonly List<(ContactBox One, ContactBox Other)> New = [];
    private static readonly List<LineHit> OnLine = [];

    /// <summary>The boxes that touch an area, the oldest first; whoever finds no more room is left out. Its corners come in any order.</summary>
    public static int In(Bounds area, ContactBox[] into, int layers = Layers.All)
    {
        Find(Bounds.Between(new(area.Left, area.Bottom), new(area.Right, area.Top)), layers);
        return Answer(into);
    }

    public static int Near(Vector2 centre, float radius, ContactBox[] into, int layers = Layers.All)
    {
        Find(Bounds.Around(centre, new(2 * radius)), layers);
        for (var i = Found.Count - 1; i >= 0; i--)
            if (Vector2.DistanceSquared(centre, Found[i].Bounds.Nearest(centre)) > radius * radius) Found.RemoveAt(i);
        return Answer(into);
    }

    /// <summary>The boxes on a line, the nearest first. One that holds the start counts, at distance 0.</summary>
    public static int Along(Vector2 from, Vector2 to, LineHit[] into, int layers = Layers.All)
    {
        Find(Bounds.Between(from, to), layers);
        OnLine.Clear();
        foreach (var box in Found)
            if (box.Bounds.IsMet(from, to, out var share)) OnLine.Add(new(box, share * Vector2.Distance(from, to)));
        OnLine.Sort(static (a, b) => a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Box.Age.CompareTo(b.Box.Age));
        var count = Math.Min(OnLine.Count, into.Length);
        for (var i = 0; i < count; i++) into[i] = OnLine[i];
        return count;
    }

    /// <summary>The end of a scene is told to nobody.</summary>
    internal static void Remove(ContactBox box)
    {
        Grid.Take(box);
        if (box.Node.InScene) Interrupt(box);
        else while (box.Contacts.Count > 0) box.Contacts[0].Forget();
    }

    internal static void Moved(ContactBox box)
    {
        if (!box.IsOn) return;
        if (!box.IsMisplaced) Misplaced.Add(box);
        if (!box.HasMoved) MovedBoxes.Add(box);
        box.IsMisplaced = box.HasMoved = true;
    }

    /// <summary>Its contacts end with the next step; what it touches then begins anew.</summary>
    internal static void Interrupt(ContactBox box)
    {
        if (box.WasInterrupted || box.Contacts.Count == 0) return;
        box.WasInterrupted = true;
        Interrupted.Add(box);
    }

    /// <summary>Ends all contacts of a node and of everything below it, while all of it still stands.</summary>
    internal static void EndBelow(Node node)
    {
        for (var i = 0; i < node.Components.Count; i++)
            if (node.Components[i] is ContactBox box) EndAll(box);
        for (var i = node.Children.Count - 1; i >= 0; i--)
            if (i < node.Children.Count) EndBelow(node.Children[i]); // riders leave on the way
    }

    /// <summary>First what is over, for a side must be free before the next one asks for it; then what begins; then what goes on.</summary>
    internal static void Settle()
    {
        FindNew();
        var lasting = Lasting.Count;
        EndOld();
        foreach (var (one, other) in New)
            if (CanTouch(one) && CanTouch(other)) Begin(one, other);
        for (var i = 0; i < lasting; i++)
            if (!Lasting[i].IsOver) Lasting[i].GoOn();
        DropOld();
    }

    internal static void Reset()
    {
        Grid.Clear();
        MovedBoxes.Clear();
        Misplaced.Clear();
        Interrupted.Clear();
        Lasting.Clear();
        New.Clear();
    }

    private static void Begin(ContactBox one, ContactBox other)
    {
        if (!Free.TryPop(out var contact)) contact = new();
        Lasting.Add(contact);
        contact.Begin(one, other);
    }

    private static void DropOld()
    {
        var kept = 0;
        for (var i = 0; i < Lasting.Count; i++)
        {
            if (Lasting[i].IsOver) Free.Push(Lasting[i]);
            else Lasting[kept++] = Lasting[i];
        }
        Lasting.RemoveRange(kept, Lasting.Count - kept);
    }

    private static bool CanTouch(ContactBox box) => box.IsOn && !World.IsDoomed(box.Node);

    private static void EndAll(ContactBox box)
    {
        while (box.Contacts.Count > 0) box.Contacts[0].End();
    }

    private static void EndOld()
    {
        for (var i = 0; i < Interrupted.Count; i++)
        {
            Interrupted[i].WasInterrupted = false;
            EndAll(Interrupted[i]);
        }
        Interrupted.Clear();
        for (int i = 0, end = Lasting.Count; i < end; i++)
        {
            var contact = Lasting[i];
            if (!contact.IsOver && !contact.One.Bounds.Touches(contact.Other.Bounds, Reach)) contact.End();
        }
    }

    // Only who has moved since the last step can touch somebody new.
    private static void FindNew()
    {
        New.Clear();
        PutMisplaced();
        foreach (var box in MovedBoxes)
        {
            box.HasMoved = false;
            if (!box.IsOn) continue;
            Found.Clear();
            Grid.Find(box.Bounds, Reach, Layers.MetBy(box.Node.Layer), Found);
            foreach (var other in Found) // one that has moved as well finds this one when its turn comes
                if (!other.HasMoved && CanMeet(box, other)) New.Add(box.Age < other.Age ? (box, other) : (other, box));
        }
        MovedBoxes.Clear();
        New.Sort(static (a, b) => a.One.Age != b.One.Age ? a.One.Age.CompareTo(b.One.Age) : a.Other.Age.CompareTo(b.Other.Age));
    }

    private static bool CanMeet(ContactBox one, ContactBox other) =>
        one.Node != other.Node && (Contact.IsHeardBy(one) || Contact.IsHeardBy(other)) && !AreTouching(one, other);

    private static bool AreTouching(ContactBox one, ContactBox other)
    {
        if (one.WasInterrupted || other.WasInterrupted) return false;
        var contacts = one.Contacts.Count < other.Contacts.Count ? one.Contacts : other.Contacts;
        foreach (var contact in contacts)
            if ((contact.One == one && contact.Other == other) || (contact.One == other && contact.Other == one)) return true;
        return false;
    }

    private static void PutMisplaced()
    {
        foreach (var box in Misplaced)
        {
            box.IsMisplaced = false;
            if (box.IsOn) Grid.Put(box);
        }
        Misplaced.Clear();
    }

    private static void Find(in Bounds area, int layers)
    {
        PutMisplaced();
        Found.Clear();
        Grid.Find(area, 0, layers, Found);
        for (var i = Found.Count - 1; i >= 0; i--) // a tree that is just going off has some left
            if (!Found[i].Node.ActiveInTree) Found.RemoveAt(i);
    }

    private static int Answer(ContactBox[] into)
    {
        Found.Sort(static (a, b) => a.Age.CompareTo(b.Age));
        var count = Math.Min(Found.Count, into.Length);
        Found.CopyTo(0, into, 0, count);
        return count;
    }
}
