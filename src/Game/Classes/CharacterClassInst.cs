namespace Emberway;

/// <summary>How far the player has come with one class. The arrays are the saved form; in play, look things up by id.</summary>
public sealed partial class CharacterClassInst
{
    public const int STARTING_ITEM_SLOTS = 2;
    public const int STARTING_ABILITY_SLOTS = 3;

    public CharacterClass classDefId;
    public int level;
    public int skillPoints;
    public float currentXp;
    public bool isNew;
    public SkillInst[] skills = [];
    public AbilityInst[] abilities = [];
    public EquipSlot[] equipSlots = [];
    public RelicInst[] relics = [];
    public bool processingUpgrade;
    public List<EquipSlot> gearSlots = [];
    public bool invalidSkillsFlag;
}
