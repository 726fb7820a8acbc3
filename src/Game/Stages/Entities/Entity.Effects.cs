using System.Numerics;

namespace WildFive;

// Effects around it; none without a template.
public abstract partial class Entity
{
    public Node? CreateChild(Template? template) => template?.CreateLocal(Node);
    public Node? AddChildEffect(Template? template) => template?.Create(Node);
    public Node? PlayEffect(Template? template, Vector3 position) => template?.Create(position);
    public Node? PlayEffect(Template? template, Vector3 position, HDirection direction) => template?.Create(position, direction);
    public Node? PlayEffect(Template? template, HDirection direction) => template?.CreateWithLocal(Node.Position, direction);
    public Node? PlayEffectAtCenter(Template? template) => template?.Create(new Vector3(Collider.Bounds.Centre, Node.Position.Z));
    public Node? PlaySiblingEffect(Template? template, Vector3? offset = null) => template?.CreateSibling(Node, offset, flip: Node.LeftDir());

    /// <param name="offset">To the side that it faces.</param>
    public Node? AddSiblingEffect(Template? template, Vector2 offset)
    {
        if (template == null) return null;
        var effect = template.Copy(Node.Parent);
        effect.Position = Node.Position + new Vector3(offset.X * Direction.Sign(), offset.Y, 0);
        return effect;
    }

    /// <summary>Knows its age, so that the end of a short attack can take it away again.</summary>
    public virtual Node? PlayAttackEffect(Template? template, Callback<Node>? done = null)
    {
        if (PlayEffect(template, Direction) is not { } effect) return null;
        effect.Add(new Timer());
        if (effect.Get<AutoDestroyBehaviour>() is { } remover) remover.Callback = done;
        return effect;
    }

    public virtual void DestroyEffect(Node? effect)
    {
        if (effect.Exists()) effect.Destroy();
    }

    /// <summary>In game time, and only as long as it exists.</summary>
    public void DelayCallAction(float delay, Action action)
    {
        if (delay > 0) Run(Later(delay, action));
        else action();
    }

    private static IEnumerable<Wait> Later(float delay, Action action)
    {
        yield return Wait.Seconds(delay);
        action();
    }
}
