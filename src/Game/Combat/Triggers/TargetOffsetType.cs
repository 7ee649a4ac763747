/*
 * Choices for how a TriggerActionDef varies its target offset and movement.
 */
namespace Emberway;

public enum TargetOffsetType
{
    Basic = 0,
    Random = 1,
    RandomFlipX = 2,
    RandomFlipY = 3,
    RandomFlip = 4,
    RandomX = 5,
    RandomY = 6,
}
