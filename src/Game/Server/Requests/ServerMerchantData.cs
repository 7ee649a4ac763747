namespace Emberway;

/// <summary>A merchant's stock, and what a trade with him has changed.</summary>
public sealed class ServerMerchantData
{
    public int merchantId;

    /// <summary>What he can pay.</summary>
    public int merchantGold;

    /// <summary>Until he has other things.</summary>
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
