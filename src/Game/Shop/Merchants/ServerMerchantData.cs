namespace Emberway;

/// <summary>A merchant's goods, and the changes made by a trade.</summary>
public sealed class ServerMerchantData
{
    public int merchantId;

    /// <summary>The money that the merchant has left for buying.</summary>
    public int merchantGold;

    /// <summary>Seconds until the goods change.</summary>
    public int secondsUntilExpiry;
    public MerchantGearInst[] gearInstances = [];
    public ItemInst[] itemInstances = [];
    public KeyItemInst[] keyItemInstances = [];
    public int newGemBalance;
    public int newGoldBalance;
    public GearInstance? playerGear;
    public ItemInst? playerItem;
    public KeyItemInst? playerKeyItem;
}
