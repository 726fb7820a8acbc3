namespace WildFive.Engine;

/// <summary>Tells boxes what they touch, once per step, and answers who is where.</summary>
public static class Contacts
{
    internal static void Settle() { }
    internal static void EndBelow(Node node) { }
    internal static void EndLater(ContactBox box) { }
    internal static void Reset() { }
}
