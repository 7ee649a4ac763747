namespace Emberway;

/// <summary>An offer in the shop, with everything that its card shows. Parts with an empty text are hidden.</summary>
public interface IIAPShopItem
{
    string GetIAPShopName();

    string GetIAPShopLevel() => "";

    SpriteSet? GetIAPShopUIAtlas() => Game.Def.uiAtlas;

    string GetIAPShopSpriteName();

    string GetIAPShopCostString() => GetIAPShopCost().ToCommaString();

    string GetIAPShopCurrencyIcon() => GetIAPShopCurrencyType().GetIconName();

    /// <summary>Called by the card before any other method.</summary>
    void IAPShopInitialize() { }

    CurrencyType GetIAPShopCurrencyType() => CurrencyType.Gem;

    /// <summary>The current price, including sales.</summary>
    int GetIAPShopCost();

    /// <summary>The number of items left.</summary>
    string GetIAPShopQuantityLeft() => "";

    /// <summary>The number of items per purchase.</summary>
    string GetIAPShopStackAmount() => "";

    bool IsIAPShopItemSoldOut() => false;

    Rarity GetIAPShopRarity() => Rarity.None;

    /// <summary>The amount of currency per purchase.</summary>
    string GetIAPShopCurrencyQuantity() => "";

    string GetIAPItemDuration() => "";

    /// <summary>True when the icon has a frame for its rarity.</summary>
    bool ShowIAPShopItemFrame() => false;

    SaleDef? GetSaleDef() => null;

    bool IsOnSale() => GetSaleDef() is not null;
}
