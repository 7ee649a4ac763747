namespace Emberway;

public class IAPSpecialGear
{
    public ServerTimeSpans timeSpans = new();
    public RarityCost[] rarityCosts =
    [
        new() { rarity = Rarity.Magical },
        new() { rarity = Rarity.Rare },
        new() { rarity = Rarity.Mythic },
        new() { rarity = Rarity.Legendary },
    ];
    public List<IAPSpecialGearSlot> adventurerSlots = [];
    public List<IAPSpecialGearSlot> warriorSlots = [];
    public List<IAPSpecialGearSlot> mageSlots = [];
    public List<IAPSpecialGearSlot> rogueSlots = [];
}
