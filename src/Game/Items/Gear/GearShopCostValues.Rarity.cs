namespace Emberway;

public partial class GearShopCostValues
{
    public float GetRarityMult(Rarity rarity) => rarity switch
    {
        Rarity.Basic => gearBasicMult,
        Rarity.Magical => gearMagicalMult,
        Rarity.Rare => gearRareMult,
        Rarity.Mythic => gearMythicMult,
        Rarity.Legendary => gearLegendaryMult,
        _ => 1,
    };
}
