/*
 * Selects the kind of a TriggerActionDef; HasLocation depends on it.
 */
namespace Emberway;

public enum TriggerAction
{
    GenEffect = 0,
    StatusEffect = 1,
    AttributeChange = 2,
    BattleEffect = 3,
    CameraShake = 4,
    SpawnProjectile = 5,
    GlobalColorChange = 6,
    PlaySound = 7,
}
