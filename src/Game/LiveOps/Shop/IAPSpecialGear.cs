/*
 * Groups special gear slots into four class lists that share one set of time spans and rarity
 * costs.
 */
namespace Emberway;

public class IAPSpecialGear
{
    public ServerTimeSpans timeSpans = new();
    public RarityCost[] rarityCosts = [];
    public List<IAPSpecialGearSlot> adventurerSlots = [];
    public List<IAPSpecialGearSlot> warriorSlots = [];
    public List<IAPSpecialGearSlot> mageSlots = [];
    public List<IAPSpecialGearSlot> rogueSlots = [];
}
