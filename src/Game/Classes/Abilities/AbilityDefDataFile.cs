namespace Emberway;

/// <summary>Which abilities each class can learn.</summary>
public partial class AbilityDefDataFile : BaseDataFile
{
    public int maxAbilityLevel;
    public ClassAbilitiesDef[] classAbilities = [];
}
