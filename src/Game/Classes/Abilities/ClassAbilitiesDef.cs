namespace Emberway;

public partial class ClassAbilitiesDef
{
    public int classDefId;
    public AvailableAbilityDef[] availableAbilities = [];
}
