using System.Numerics;

namespace WildFive;

/// <summary>Whatever enemies and bosses send against the hero. Some of his blows knock it out of the air, and his special skill clears all of it.</summary>
public abstract class BaseEnemyBullet : Component
{
    private bool _isOver;

    public bool Destroyable { get; init; }

    /// <summary>Ends it without hurting anybody.</summary>
    public virtual void Cancel() => End();

    /// <summary>By a blow of the hero.</summary>
    public virtual void OnDestroyed() => Cancel();

    /// <summary>Once; its box meets nobody any more.</summary>
    protected void End()
    {
        if (_isOver) return;
        _isOver = true;
        if (Node.Get<ContactBox>() is { } box) box.Enabled = false;
        Node.Destroy();
    }

    /// <summary>Where the sender's hand is, seen from his feet: the template's own place, mirrored with him.</summary>
    protected static Vector3 Muzzle(Node template, HDirection direction) =>
        template.LocalPosition with { X = template.LocalPosition.X * (direction.IsLeft() ? -1 : 1), Z = 0 };
}
