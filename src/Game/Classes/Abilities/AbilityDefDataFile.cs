namespace Emberway;

/// <summary>Which abilities each class can learn.</summary>
public class AbilityDefDataFile : BaseDataFile
{
    public int maxAbilityLevel;

    /// <summary>Abilities in their older form, which the game reads but doesn't use.</summary>
    public OLD_AbilityDef_DO_NOT_USE[] abilityDefs = [];
    public ClassAbilitiesDef[] classAbilities = [];
}
