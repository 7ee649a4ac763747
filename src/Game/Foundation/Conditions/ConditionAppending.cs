/*
 * Tells SetLastRequiredCheck which index to move: OR lastFalse, AND lastTrue.
 */
namespace Emberway;

public enum ConditionAppending
{
    AND = 0,
    OR = 1,
}
