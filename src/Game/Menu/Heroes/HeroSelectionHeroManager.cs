/*
 * Fills the space below the hero with the button that fits him: a price while he is not owned, a
 * mark if he is the stored hero, else an offer to choose him. A purchase, a gift and a plain
 * choice all end in OnButtonChooseCharacter, which stores the hero, redraws the button and then
 * raises OnChooseCharacter. The old button is destroyed before a new one is made, so no button
 * state is kept here.
 */
namespace WildFive;

/// <summary>The one button below the hero: buy him, choose him, or see that he is chosen.</summary>
public sealed class HeroSelectionHeroManager(Widget buttonRoot) : Component
{
    public const string SelectedText = "Selected", SelectText = "Select";

    /// <summary>That one will play.</summary>
    public event Callback<PlayerType>? OnChooseCharacter;

    public void OnSelectCharacter(int index)
    {
        var type = (PlayerType)index;
        // The root may still be hidden from a shown skill, so it is switched on before the new
        // button goes in.
        ShowButton(true);
        buttonRoot.DestroyChildren();
        if (!type.IsPurchased())
            ShopBaseButton.Pay(buttonRoot, ShopConfig.Instance.CostumeConfig.GetCharacterBuyData(type), success => OnButtonBuyCharacter(type, success, null));
        else if (type == GamePrefs.PlayerType) ShowSelected();
        else
        {
            ShowButton(Templates.ShopActionButton, SelectText).Get<Button>()!.Clicked += () => OnButtonChooseCharacter(type);
        }
    }

    public void OnButtonChooseCharacter(PlayerType type)
    {
        // Stored before the event, so listeners that read GamePrefs already find the new hero.
        GamePrefs.PlayerType = type;
        ShowSelected();
        OnChooseCharacter?.Invoke(type);
    }

    public void OnButtonBuyCharacter(PlayerType type, bool success, Callback? onComplete)
    {
        if (!success) return;
        type.SetPurchased(true);
        // Adding a null onComplete adds no handler, which is why the paid purchase can pass null.
        UnlockCharacterPopup.Create(type).OnClosed += onComplete;
        OnButtonChooseCharacter(type);
    }

    /// <summary>Given away.</summary>
    public void PlayUnlockCharacter(int characterIndex, Callback? onComplete) => OnButtonBuyCharacter((PlayerType)characterIndex, true, onComplete);

    /// <summary>Hidden while a skill is shown.</summary>
    public void ShowButton(bool show) => buttonRoot.Active = show;

    private void ShowSelected()
    {
        buttonRoot.DestroyChildren();
        ShowButton(Templates.ShopActionFinishedButton, SelectedText);
    }

    private Node ShowButton(Template template, string text)
    {
        const float size = 46;
        var button = template.Copy(buttonRoot);
        var label = button.Below<Label>(inactive: true)!;
        (label.Text, label.Size) = (text, size);
        return button;
    }
}
