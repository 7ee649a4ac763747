/*
 * Holds a milestone's requirement, its kind and the bonuses it describes.
 */
namespace Emberway;

public partial class GenericMilestone : OrvDefinition
{
    public int requirement;
    public GenericMilestone.Type type;
    public AttribBonus[] bonuses = [];
}
