namespace Emberway;

/// <summary>An ability that a class has unlocked.</summary>
public sealed partial class AbilityInst
{
    public CharacterClass classDefId;
    public int abilityDefId;
    public int level;
    public int xp;
    public bool isNew;
    public List<EnchantmentInst> enchantments = [];
    public List<int> seenUnlockedEnchantmentIds = [];
    public List<int> newUnlockedEnchantmentIds = [];
}
