/*
 * Names two values, Void and Walk, with explicit numbers that don't depend on their order.
 */
namespace Emberway;

public enum BlockingType
{
    Void = 0,
    Walk = 1,
}
