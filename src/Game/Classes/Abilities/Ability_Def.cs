namespace Emberway;

public partial class Ability_Def : OrvDefinition
{
    public int sortOrder;
    public int playerReqLevel;
    public int areaUnlockId;
    public MapModeDifficulty areaUnlockDifficulty;
    public int Tier;
    public int cooldown;
    public int abilityCost;
    public int maxUpgradeLevel;
    public AbilityDamageType damageType;
    public DamageElement element;
    public Ability_Def.Enchantment[] enchantments = [];
    public Ability_Def.Value[] values = [];
    public int group = -1;
    public bool canBuy;
}
