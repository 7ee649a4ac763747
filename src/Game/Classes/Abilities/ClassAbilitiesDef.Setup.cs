/*
 * Runs Init on the upgrade data of each available ability.
 */
namespace Emberway;

public partial class ClassAbilitiesDef
{
    public void Initialize()
    {
        foreach (var ability in availableAbilities)
            ability.upgradeData.Init();
    }
}
