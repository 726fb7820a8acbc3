namespace WildFive;

/// <summary>A piece of decoration whose picture an author has chosen from <see cref="MapItemFactory"/>.</summary>
public abstract class BaseMapItem : Component
{
    public int GroupType { get; set; }
    public int ItemType { get; set; }

    // What is marked in the author's list
    public int SelectedGroupType { get; set; }
    public int SelectedItemType { get; set; }

    public virtual void SetSprite(Sprite sprite) { }
}

/// <summary>A single picture.</summary>
public sealed class MapItem : BaseMapItem
{
    public override void SetSprite(Sprite sprite)
    {
        if (Node.Get<SpriteView>() is { } view) view.Sprite = sprite;
    }
}

/// <summary>Copies of a picture.</summary>
public sealed class TiledMapItem : BaseMapItem
{
    public override void SetSprite(Sprite sprite)
    {
        if (Node.Get<TiledSprite>() is { } strip) strip.Sprite = sprite;
    }
}

/// <summary>Only remembers the choice.</summary>
public sealed class MapItem2(int groupType = 0, int itemType = 0) : Component
{
    public int GroupType => groupType;
    public int ItemType => itemType;
    public int SelectedGroupType { get; set; }
    public int SelectedItemType { get; set; }
}

/// <summary>Marks a map that shows one page at a time.</summary>
public sealed class PageMap : Component;
