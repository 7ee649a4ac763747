/*
 * Events that start or conclude triggers; BattleTriggers keeps no callbacks for None.
 */
namespace Emberway;

public enum TriggerType
{
    None = 0,
    OnAttack = 1,
    EnterCriticalHealth = 2,
    Count = 3,
}
