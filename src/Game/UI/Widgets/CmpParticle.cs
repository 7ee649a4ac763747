/*
 * Plays one animation on a pooled widget and then gives it back. Spawn ties the end of the
 * animation to Destroy, so the caller only has to start an animation and needs no cleanup of its
 * own.
 */
namespace Emberway;

/// <summary>A small animation in the interface that plays once and disappears.</summary>
public sealed class CmpParticle : OrvCmp
{
    public const string CMP_NAME = "CmpParticle";

    UISprite CmpParticle_UISprite = null!;
    OrvUIAnim CmpParticle_OrvUIAnim = null!;

    public static CmpParticle? Spawn(Transform parent, int depth)
    {
        if (UIComponents.ObjFromTemplate<CmpParticle>(CMP_NAME, parent) is not { } particle)
            return null;
        particle.CmpParticle_UISprite.Depth = depth;
        particle.CmpParticle_OrvUIAnim.onAnimationFinished = particle.Destroy;
        particle.transform.LocalScale = Vector3.One;
        return particle;
    }

    public void PlayAnimation(UIAnimationType type) => CmpParticle_OrvUIAnim.PlayAnimation(type);

    public void PlayRandomAnimation(UIAnimationType[] types) => PlayAnimation(types[types.RandomIndex()]);

    public override void Destroy()
    {
        base.Destroy();
        // The widget returns to the pool, so it must not keep the callback; Spawn sets it again.
        CmpParticle_OrvUIAnim.onAnimationFinished = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
