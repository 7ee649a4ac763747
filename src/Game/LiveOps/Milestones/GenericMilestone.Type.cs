/*
 * Tells gear milestones from ability milestones by fixed numbers.
 */
namespace Emberway;

public partial class GenericMilestone
{
    public enum Type
    {
        Gear = 0,
        Ability = 1,
    }
}
