namespace Emberway;

public partial class GlobalGearValues : BaseDataFile
{
    public int maxGearUpgradeCount = 10;
    public float rarityGrowth;
    public float baseWeaponGrowth;
    public float baseArmorGrowth;
    public float baseHelmetGrowth;
    public float baseAccessoryGrowth;
    public float damageRangeMultiplier;
    public float armorDefenseRangeMultiplier;
    public float helmetDefenseRangeMultiplier;
    public float accessoryRangeMultiplier;
    public float minWeaponAttackTime;
    public float gearGenerationWeightIncrement;
    public float gearUpgradeCostMult = 0.3f;
    public WeaponBaseStats[] weaponStats = [];
    public ArmorBaseStats[] armorStats = [];
    public HelmetBaseStats[] helmetStats = [];
    public AccessoryBaseStats[] accessoryStats = [];
    public GearLevelOffsets[] gearLevelOffsets = [];
    public GearTypeGenerationChance[] gearTypeGenerationChances = [];
    public WeaponColliderData[] weaponColliders = [];
    public AbilityColliderInfo[] abilityColliders = [];
    public SuperAbilityColliderInfo[] superAbilityColliders = [];
    public GearPerkTierUnlockValues[] gearPerkUnlocking = [];
    public Attrib[] nonStackingGearAttributes = [];
    public GearShopCostValues costValues = new();
    public GearPerkRerollCosts gearPerkRerollCosts = new();
    public GearUpgradeDefs gearUpgradeDefs = new();
    public GearScrapDef[] scrapDefs = [];
}
