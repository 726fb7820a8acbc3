/*
 * Keeps track of which hero and which tab are on show, and tells the rest of the page.
 * HeroSelectionManager makes the first selection; after that, clicks lead to SelectCharacter and
 * SelectTab. Both ignore a repeat, store the new value before they raise their event, and
 * broadcast MainMenuUnfocus so that demonstrations and try-ons end. The children under the tab
 * roots must stand in the order of PlayerType and Tab, since their index is cast to those types.
 */
using System.Numerics;

namespace WildFive;

/// <summary>Opens the hero page with the hero who will play.</summary>
public sealed class HeroSelectionManager(HeroSelectionSelectTab selectTab, HeroSelectionSelectHero selectHero) : Component
{
    protected override void Started() => Run(Begin());

    private IEnumerable<Wait> Begin()
    {
        // The selections raise events whose handlers need what components make in Created, so they
        // wait for the end of the frame.
        yield return Wait.FrameEnd;
        selectHero.SelectCharacter((int)GamePrefs.PlayerType);
        selectTab.SelectTab(HeroSelectionSelectTab.Tab.Skill);
    }
}

/// <summary>The five faces: one is on show, one will play.</summary>
public sealed class HeroSelectionSelectHero(Widget tabsRoot, Node cursor, Node cursorSelected) : Component
{
    private const float _focusScale = 1.1f;

    /// <summary>
    /// No face has index -1, so the first selection is never taken for a repeat, not even that of
    /// hero 0.
    /// </summary>
    private int _characterIndex = -1;

    /// <summary>Another hero is on show.</summary>
    public event Callback<int>? OnSelectCharacter;

    public PlayerType PlayerType => _characterIndex < 0 ? GamePrefs.PlayerType : (PlayerType)_characterIndex;

    public void OnButtonSelectCharacter(int index) => SelectCharacter(index);

    public void SelectCharacter(int index)
    {
        if (index == _characterIndex) return;
        // Set before the broadcast, because listeners read PlayerType to learn who is on show. It
        // also makes a nested call for the same hero return at once.
        _characterIndex = index;
        Messenger.Broadcast(EventID.MainMenuUnfocus);
        OnSelectCharacter?.Invoke(index);
        cursor.Position = tabsRoot.Children[index].Position;
        for (var i = 0; i < tabsRoot.Children.Count; i++)
        {
            tabsRoot.Children[i].Scale = new(i == index ? _focusScale : 1);
            tabsRoot.Children[i].Get<Image>()!.Tint = i == index ? Colour.Clear : Colour.White; // the cursor frames this one
        }
    }

    public void OnChooseCharacter(PlayerType type)
    {
        // Marks the hero who will play, which can be another than the one on show. As a child of
        // the face, the mark follows its place and scale.
        cursorSelected.Attach(tabsRoot.Children[(int)type], keepPlace: false);
        (cursorSelected.LocalPosition, cursorSelected.Scale) = (Vector3.Zero, Vector2.One);
    }

    protected override void Created()
    {
        for (var i = 0; i < tabsRoot.Children.Count; i++)
        {
            // The handler needs its own copy: a for loop has one variable, and after the loop it
            // would hold the child count, one past the last face.
            var index = i;
            tabsRoot.Children[i].Get<Button>()!.Clicked += () => SelectCharacter(index);
        }
        cursor.Scale = new(_focusScale);
    }

    protected override void Started() => OnChooseCharacter(GamePrefs.PlayerType);
}

/// <summary>Skills or costumes. Only the first hero has costumes.</summary>
/// <param name="seam">Hides the panel's edge below the chosen tab.</param>
public sealed class HeroSelectionSelectTab(Node seam) : Component
{
    /// <summary>
    /// Skill is 0 and Costume 1, which are also the child indices. None matches no child, so the
    /// first SelectTab goes through.
    /// </summary>
    public enum Tab { None = -1, Skill, Costume }

    public const float NormalScale = 0.9f, FocusScale = 1;

    private static readonly Colour _unfocusTextColor = Colour.White, _focusTextColor = Kit.Ink;

    private Tab _currentTab = Tab.None;

    public event Callback<Tab>? OnSelectTab;

    public void OnClickTabButton(int buttonIndex) => SelectTab((Tab)buttonIndex);

    public void OnSelectCharacter(int index)
    {
        // A hero without costumes must not stay on their tab, so it is hidden and the skills are
        // opened.
        Node.Children[(int)Tab.Costume].Active = index == (int)PlayerType.Alex;
        SelectTab(Tab.Skill);
    }

    public void SelectTab(Tab tab)
    {
        if (tab == _currentTab) return;
        // Stored first, so a handler that asks for the same tab again returns at once.
        _currentTab = tab;
        OnSelectTab?.Invoke(tab);
        for (var i = 0; i < Node.Children.Count; i++)
        {
            var (button, isChosen) = (Node.Children[i], i == (int)tab);
            button.Scale = new(isChosen ? FocusScale : NormalScale);
            button.Get<Image>()!.Sprite = isChosen ? Art.TabTop : Art.TabTopOff;
            var text = button.Below<Label>(inactive: true)!;
            (text.Tint, text.Outline) = (isChosen ? _focusTextColor : _unfocusTextColor, isChosen ? null : Kit.Ink);
            // Just X follows the chosen tab; height and depth of the seam stay.
            if (isChosen) seam.Position = seam.Position with { X = button.Position.X };
        }
        Messenger.Broadcast(EventID.MainMenuUnfocus);
    }

    protected override void Created()
    {
        for (var i = 0; i < Node.Children.Count; i++)
        {
            var index = i;
            Node.Children[i].Get<Button>()!.Clicked += () => OnClickTabButton(index);
        }
    }
}
