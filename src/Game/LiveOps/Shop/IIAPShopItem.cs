namespace Emberway;

/// <summary>An offer of the shop, as its card shows it. An empty text hides its part of the card.</summary>
public interface IIAPShopItem
{
    string GetIAPShopName();

    string GetIAPShopLevel() => "";

    SpriteSet? GetIAPShopUIAtlas() => Game.Def.uiAtlas;

    string GetIAPShopSpriteName();

    string GetIAPShopCostString() => $"{GetIAPShopCost()}";

    string GetIAPShopCurrencyIcon() => GetIAPShopCurrencyType().GetIconName();

    /// <summary>Called by the card before it reads anything else.</summary>
    void IAPShopInitialize() { }

    CurrencyType GetIAPShopCurrencyType() => CurrencyType.Gem;

    /// <summary>What it costs today.</summary>
    int GetIAPShopCost();

    /// <summary>How many are left.</summary>
    string GetIAPShopQuantityLeft() => "";

    /// <summary>How many one purchase gives.</summary>
    string GetIAPShopStackAmount() => "";

    bool IsIAPShopItemSoldOut() => false;

    Rarity GetIAPShopRarity() => Rarity.None;

    /// <summary>How much of a currency one purchase gives.</summary>
    string GetIAPShopCurrencyQuantity() => "";

    string GetIAPItemDuration() => "";

    /// <summary>Whether the icon stands on a frame of its rarity.</summary>
    bool ShowIAPShopItemFrame() => false;

    SaleDef? GetSaleDef() => null;

    bool IsOnSale() => GetSaleDef() is not null;
}
