/*
 * Pairs an ability's id with display settings and an unlock condition; upgradeData starts out
 * non-null.
 */
namespace Emberway;

public class AvailableAbilityDef
{
    public int abilityDefId;
    public bool disabled;
    public int displaySortOrder;
    public bool hideUntilUnlocked;
    public UnlockType unlockType;
    public int unlockDefId;
    public UpgradeDef upgradeData = new();
}
