namespace Emberway;

public partial class FishingDefsFile : BaseDataFile
{
    public int requiredKeyItemId;
    public int fishingBlessingId;
    public FishDef[] fish = [];
    public LureDef[] lures = [];
    public RodUpgradeDef[] rodUpgrades = [];
    public FishNookDef[] nooks = [];
    public int defaultLureDefId;
    public float fishSizeModifier;
    public int nookRestockMinutes;
    public float rodRepairGemCost;
    public int adWatchRodRepair;
    public int fishReplenishGemCost;
    public int rareFishForGemReplenish;
    public float durabilityReplenish = 1;
    public int durabilityReplenishIntervalSeconds = 600;
    public float fishBlessingBasicAdjustment;
    public float fishBlessingMagicalAdjustment;
    public float fishBlessingRareAdjustment;
    public float fishBlessingMythicalAdjustment;
    public float fishBlessingLegendaryAdjustment;
    public float basicRarityMultiplier = 1;
    public float magicalRarityMultiplier = 1;
    public float rareRarityMultiplier = 1.66f;
    public float mythicalRarityMultiplier = 1;
    public float legendaryRarityMultiplier = 3.5f;
}
