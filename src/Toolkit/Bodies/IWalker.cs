namespace WildFive;

/// <summary>What <see cref="CollisionHelper"/> asks of the body it serves.</summary>
public interface IWalker
{
    Node Node { get; }
    ContactBox Collider { get; }

    /// <summary>The way of this step, with what a platform carried it.</summary>
    float DeltaX { get; }
    float DeltaY { get; }

    // The part of it that the body made by itself
    float MovedX { get; }
    float MovedY { get; }

    /// <summary>What it stands on and is carried by.</summary>
    ContactBox? Platform { get; }
    void DetachPlatform();

    /// <summary>Whether an enemy stands in the way; only the hero is ever stopped by one.</summary>
    bool IsStoppedBy(ContactBox enemy);

    /// <summary>Whether this ground is none for it.</summary>
    bool FallsThrough(ContactBox ground);
}
