namespace Emberway;

/// <summary>A merchant's stock, and what a trade has changed.</summary>
public sealed class ServerMerchantData
{
    public int merchantId;

    /// <summary>What the merchant can pay.</summary>
    public int merchantGold;

    /// <summary>Until the goods change.</summary>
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
