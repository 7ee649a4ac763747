using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The player's progress with one class. The arrays are the saved form; during play, use the lookups by id.</summary>
public sealed partial class CharacterClassInst
{
    public const int STARTING_ITEM_SLOTS = 2;
    public const int STARTING_ABILITY_SLOTS = 3;

    public CharacterClass classDefId;
    public int level;
    public int skillPoints;
    public float currentXp;
    public bool isNew;

    /// <summary>The player has switched to this class at least once.</summary>
    public bool wasChosen;
    public SkillInst[] skills = [];
    public AbilityInst[] abilities = [];
    public EquipSlot[] equipSlots = [];
    public RelicInst[] relics = [];
    public bool processingUpgrade;
    public List<EquipSlot> gearSlots = [];
    public bool invalidSkillsFlag;

    // Lookups for use during play, created from the saved arrays and written back to them.

    [JsonIgnore]
    public Dictionary<int, SkillInst> _skillInstances = [];

    [JsonIgnore]
    public Dictionary<int, AbilityInst> abilityInstances = [];

    [JsonIgnore]
    public Dictionary<int, RelicInst> relicInstances = [];

    public void Initialize()
    {
        level = Math.Clamp(level, 1, DefManager.MaxLevel);
        InitializeAbilities();
        InitializeEquipSlots();
        InitializeSkills();
    }

    public void WriteBack()
    {
        equipSlots = [.. slots.Values.SelectMany(ofType => ofType)];
        skills = GetAllSkillInsts();
        abilities = [.. abilityInstances.Values, .. disabledAbilities];
        relics = [.. relicInstances.Values];
    }

    /// <summary>The perk may bring an effect that starts by itself in a fight.</summary>
    public static void OnGearPerkUnlocked(Player player, GearInstance gear, GearPerkDef perkDef) =>
        BattleTriggers.RegisterGearPerkEffect(player, gear, perkDef);

    /// <summary>Applies the granted data. Returns true when it contained skills or abilities.</summary>
    public bool AddPossibleLevelUpData(CharacterLevelUpData levelUpData)
    {
        skillPoints += levelUpData.skillPoints;
        foreach (var skill in levelUpData.newSkills)
        {
            skill.isNew = true;
            AddSkillInstance(skill);
        }
        var hud = Game.focus == GameFocus.AdventureMode ? ScreenHUD.instance.OrNone() : null;
        if (levelUpData.newSkills.Length > 0 && Game.player.OrNone() is { } hero)
        {
            hero.RefreshAttributes();
            // The form that the hero is in ends by itself first. The next run takes up what is new about it.
            if (hero.superAbility is not { IsInUse: true })
            {
                hero.CreateSuperButton(true);
                hud?.InitSuperButton();
                hud?.ShowNewButtons();
            }
        }
        foreach (var ability in levelUpData.newAbilities)
        {
            ability.isNew = true;
            AddAbilityInst(ability, true);
        }
        foreach (var slot in levelUpData.newEquipSlots)
        {
            StoreInSlot(slot);
            if (slot.slotType == EquipSlotType.Ability)
                hud?.NewAbilityReady(slot.slotIndex);
        }
        if (levelUpData.specialGearData.Length > 0)
            LocalGateway.OfferGear(levelUpData.specialGearData);
        return levelUpData.newSkills.Length + levelUpData.newAbilities.Length > 0;
    }
}
