/*
 * Type of SplitPathChoiceNC's triggerType; None, being 0, is the default.
 */
namespace Emberway;

public enum MapPathTriggerType
{
    None = 0,
}
