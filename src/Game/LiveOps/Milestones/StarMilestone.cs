namespace Emberway;

public partial class StarMilestone : OrvDefinition
{
    public int starRequirement;
    public StarMilestone.Unlock unlockType;
    public float value;
}
