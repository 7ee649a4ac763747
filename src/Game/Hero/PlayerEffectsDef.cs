namespace Emberway;

/// <summary>What the hero's feet stir up, by the ground.</summary>
public class PlayerEffectsDef : OrvData
{
    public FootstepEffect dust = new();
    public FootstepEffect shadow = new();
    public FootstepEffect liquid = new();
    public Vector2 bowOffsetPos;

    /// <summary>Ground of no kind is dusty.</summary>
    public FootstepEffect GetEffect(FootStepType type) =>
        type switch
        {
            FootStepType.Liquid => liquid,
            FootStepType.Shadow => shadow,
            _ => dust,
        };

    public void AddClips(OrvAnimator animator)
    {
        FootstepEffect.AddClip(animator, dust.playClip);
        FootstepEffect.AddClip(animator, shadow.playClip);
        FootstepEffect.AddClip(animator, liquid.playClip);
    }
}
