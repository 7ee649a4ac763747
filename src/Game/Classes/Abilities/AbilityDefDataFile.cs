namespace Emberway;

/// <summary>Which abilities each class can learn.</summary>
public class AbilityDefDataFile : BaseDataFile
{
    public int maxAbilityLevel;
    public ClassAbilitiesDef[] classAbilities = [];
}
