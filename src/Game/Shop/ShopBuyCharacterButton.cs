namespace WildFive;

/// <summary>The price of a hero, beside his picture.</summary>
public sealed class ShopBuyCharacterButton(Image icon, Label text, Image heroIcon) : ShopBuyButton(icon, text)
{
    public void Init(PlayerType hero, Callback<bool>? buyCallback)
    {
        heroIcon.Sprite = SpriteFactory.GetCharacterAvatar(hero);
        Init(ShopConfig.Instance.CostumeConfig.GetCharacterBuyData(hero), buyCallback);
    }
}
