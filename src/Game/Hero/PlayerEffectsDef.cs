namespace Emberway;

/// <summary>The effects under the hero's feet, by type of ground.</summary>
public class PlayerEffectsDef : OrvData
{
    public FootstepEffect dust = new();
    public FootstepEffect shadow = new();
    public FootstepEffect liquid = new();
    public Vector2 bowOffsetPos;

    /// <summary>Ground without a type has dust.</summary>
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
