namespace Emberway;

/// <summary>A blessing that the shop sells at its own price.</summary>
public class IAPShopBlessingDef : IIAPShopItem
{
    public int id;
    public int gemCost;
    public int blessingDefId;
    public string iconName = "";
    public string bannerToken = "";
    public bool enabled;
    public SalesDef salesDef = new();

    public BlessingDef? Blessing => DefManager.GetBlessingByDefId(blessingDefId);

    public string GetIAPShopName() => Blessing?.LocalizedName ?? "";

    public SpriteSet? GetIAPShopUIAtlas() => Game.Def.miscAtlas;

    public string GetIAPShopSpriteName() => iconName != "" ? iconName : Blessing?.IconSpriteName ?? "";

    public string GetIAPShopCostString() => salesDef.Mark(GetIAPShopCost().ToCommaString());

    public int GetIAPShopCost() => salesDef.Reduce(gemCost);

    public Rarity GetIAPShopRarity() => Rarity.Rare;

    public string GetIAPItemDuration() => Game.TEXT("ui_common_minutes_short").Replace("{MINUTES}", $"{Blessing?.durationMinutes ?? 0}");

    public bool ShowIAPShopItemFrame() => true;

    public SaleDef? GetSaleDef() => salesDef.ActiveSale;
}
