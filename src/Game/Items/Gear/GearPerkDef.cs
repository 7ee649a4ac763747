/*
 * Describes a gear perk and its limits. EffectTrigger starts as an object, so hasEffectTrigger is
 * needed to tell whether it counts.
 */
namespace Emberway;

public partial class GearPerkDef
{
    public int id;
    public Rarity rarity;
    public bool canBeRandomlySelected = true;
    public GearPerkAttributeDef[] attributes = [];
    public GearPerkUnlockTypes unlockType;
    public List<GearSubtype> applicableGearSubtypes = [];
    public int secondsTrigger;
    public bool hasEffectTrigger;
    public BattleTriggerDef EffectTrigger = new();
}
