using System.Numerics;

namespace WildFive;

/// <summary>A strip that draws one sprite only.</summary>
public abstract class MeshBehaviour : MeshBehaviour2
{
    public Sprite? Sprite { get; set => Set(ref field, value); }

    protected override Sprite? MainSprite => Sprite;
}

/// <summary>One that knows how large it is, so that a box can be laid around it.</summary>
public abstract class SpriteBehaviour : MeshBehaviour
{
    public virtual Vector2 Size => Sprite?.Size ?? Vector2.Zero;

    public void SetCollider(ContactBox collider)
    {
        collider.Size = Size;
        PivotHelper.SetOffset(Pivot, collider);
    }
}
