/*
 * Lists the abilities of one class and initialises the upgrade data of each.
 */
namespace Emberway;

public class ClassAbilitiesDef
{
    public int classDefId;
    public AvailableAbilityDef[] availableAbilities = [];

    public void Initialize()
    {
        foreach (var ability in availableAbilities)
            ability.upgradeData.Init();
    }
}
