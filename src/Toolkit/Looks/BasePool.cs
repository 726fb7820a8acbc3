namespace WildFive;

/// <summary>Is told when its pool hands it out again.</summary>
public interface IPoolListener
{
    void OnReset();
}

/// <summary>Copies of a template that are used again. Whatever is inactive counts as free, however it came to be.</summary>
public sealed class BasePool
{
    private readonly List<Node> _activeObjs = [], _deactiveObjs = []; // handed out; known to be free, the first one goes first

    public BasePool(Template template, int spawnAtStart = 0)
    {
        Template = template;
        for (var i = 0; i < spawnAtStart; i++)
        {
            var copy = template.Copy();
            copy.Active = false;
            _deactiveObjs.Add(copy);
        }
    }

    public Template Template { get; }

    public Node GetObject()
    {
        _deactiveObjs.RemoveAll(static copy => !copy.Exists());
        if (_deactiveObjs.Count == 0) Refresh();
        if (_deactiveObjs.Count == 0)
        {
            _activeObjs.Add(Template.Copy());
            return _activeObjs[^1];
        }
        var copy = _deactiveObjs[0];
        _deactiveObjs.RemoveAt(0);
        _activeObjs.Add(copy);
        if (copy.Parent is { ActiveInTree: false }) copy.Attach(null); // or nobody would see it
        copy.Active = true;
        copy.Get<IPoolListener>()?.OnReset();
        return copy;
    }

    /// <summary>Where the template lies in its parent.</summary>
    public Node GetObjectRelative(Node parent)
    {
        var copy = GetObject();
        copy.Attach(parent);
        (copy.LocalPosition, copy.Scale) = (Template.Prototype.LocalPosition, Template.Prototype.Scale);
        return copy;
    }

    public void ReturnObject(Node copy)
    {
        copy.Attach(null);
        copy.Active = false;
    }

    /// <summary>Finds out who is free. Copies that went with somebody else's node are forgotten.</summary>
    public void Refresh()
    {
        _activeObjs.RemoveAll(static copy => !copy.Exists());
        _deactiveObjs.RemoveAll(static copy => !copy.Exists());
        _deactiveObjs.AddRange(_activeObjs.Where(static copy => !copy.ActiveInTree));
        _activeObjs.RemoveAll(static copy => !copy.ActiveInTree);
    }

    /// <summary>Forgets its copies; the scene takes them along.</summary>
    public void Clear()
    {
        _activeObjs.Clear();
        _deactiveObjs.Clear();
    }

    public void Destroy()
    {
        foreach (var copy in _activeObjs.Concat(_deactiveObjs)) copy.Destroy();
        Clear();
    }
}
