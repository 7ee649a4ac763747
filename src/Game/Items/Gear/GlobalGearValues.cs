namespace Emberway;

public class GlobalGearValues : BaseDataFile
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

    const string File = "GlobalGearValues.";

    Dictionary<GearPerkUnlockTypes, GearPerkTierUnlockValues> _gearPerkUnlockLookup = [];
    HashSet<Attrib> _nonStackableGearAttributesLookup = [];
    Dictionary<GearSubtype, WeaponBaseStats> _weaponBaseStats = [];
    Dictionary<GearSubtype, ArmorBaseStats> _armorBaseStats = [];
    Dictionary<GearSubtype, HelmetBaseStats> _helmetBaseStats = [];
    Dictionary<GearPrimaryDisplayAttrib, AccessoryBaseStats> _accessoryBaseStats = [];
    Dictionary<GearSubtype, WeaponColliderData> _weaponColliders = [];
    Dictionary<PlayerAnimations, AbilityColliderInfo> _abilityColliders = [];
    Dictionary<PlayerSuperAnimations, SuperAbilityColliderInfo> _superAbilityColliders = [];
    Dictionary<Rarity, GearScrapDef> _scrapDefsByRarity = [];

    /// <summary>Removes the circles from all swings, so that they can be drawn again. Boxes are kept.</summary>
    public void MigrateColliderStuff()
    {
        var swings = weaponColliders.SelectMany(weapon => weapon.animations).Select(animation => animation.frames);
        foreach (
            var frame in swings
                .Concat(abilityColliders.Select(ability => ability.frames))
                .Concat(superAbilityColliders.Select(ability => ability.frames))
                .SelectMany(frames => frames)
        )
            frame.circleCollider = new WeaponColliderCircle();
    }

    public void Initialize()
    {
        _weaponBaseStats = weaponStats.UniqueBy(stats => stats.subtype, File + nameof(weaponStats));
        _armorBaseStats = armorStats.UniqueBy(stats => stats.subtype, File + nameof(armorStats));
        _helmetBaseStats = helmetStats.UniqueBy(stats => stats.subtype, File + nameof(helmetStats));
        _accessoryBaseStats = accessoryStats.UniqueBy(stats => stats.attribute, File + nameof(accessoryStats));
        foreach (var weapon in weaponColliders)
            weapon.Initialize();
        _weaponColliders = weaponColliders.UniqueBy(weapon => weapon.weaponType, File + nameof(weaponColliders));
        _abilityColliders = abilityColliders.UniqueBy(ability => ability.type, File + nameof(abilityColliders));
        _superAbilityColliders = superAbilityColliders.UniqueBy(ability => ability.type, File + nameof(superAbilityColliders));
        _gearPerkUnlockLookup = gearPerkUnlocking.UniqueBy(values => values.unlockingType, File + nameof(gearPerkUnlocking));
        _nonStackableGearAttributesLookup = [.. nonStackingGearAttributes];
        _scrapDefsByRarity = scrapDefs.UniqueBy(scrap => scrap.rarity, File + nameof(scrapDefs));
    }

    public bool IsAttributeStackable(Attrib attribute) => !_nonStackableGearAttributesLookup.Contains(attribute);

    public GearPerkTierUnlockValues? GetGearPerkUnlockValues(GearPerkUnlockTypes type) => _gearPerkUnlockLookup.GetValueOrDefault(type);

    public WeaponBaseStats? GetWeaponSubtypeStats(GearSubtype subtype) => _weaponBaseStats.GetValueOrDefault(subtype);

    public ArmorBaseStats? GetArmorSubtypeStats(GearSubtype subtype) => _armorBaseStats.GetValueOrDefault(subtype);

    public HelmetBaseStats? GetHelmetSubtypeStats(GearSubtype subtype) => _helmetBaseStats.GetValueOrDefault(subtype);

    public AccessoryBaseStats? GetAccessoryStats(GearPrimaryDisplayAttrib attribute) => _accessoryBaseStats.GetValueOrDefault(attribute);

    public WeaponColliderData? GetWeaponColliderData(GearSubtype subtype) => _weaponColliders.GetValueOrDefault(subtype);

    public AbilityColliderInfo? GetAbilityColliderData(PlayerAnimations animation) => _abilityColliders.GetValueOrDefault(animation);

    public SuperAbilityColliderInfo? GetSuperAbilityColliderData(PlayerSuperAnimations animation) => _superAbilityColliders.GetValueOrDefault(animation);

    public GearScrapDef? GetScrapDefForRarity(Rarity rarity) => _scrapDefsByRarity.GetValueOrDefault(rarity);

    public int GetPerkRerollGemCost(Rarity rarity) =>
        rarity switch
        {
            Rarity.Magical => gearPerkRerollCosts.magicalGemCost,
            Rarity.Rare => gearPerkRerollCosts.rareGemCost,
            Rarity.Mythic => gearPerkRerollCosts.mythicGemCost,
            Rarity.Legendary => gearPerkRerollCosts.legendaryGemCost,
            _ => gearPerkRerollCosts.basicGemCost,
        };
}
