namespace Emberway;

public class SuperAbilityData
{
    public SuperAnimationRefs animations = new();
    public FootStepType footStepType;
    public float chargePerUse;
}
