using Emberway.Utils;

namespace Emberway;

/// <summary>The ember of light, as it hovers and flies over the screen.</summary>
public sealed class CmpEmber : OrvCmp
{
    const string cmpName = "CmpEmber";
    const float FadeTime = 0.5f;

    UISprite CmpEmber_UISprite = null!;
    OrvUIAnim CmpEmber_OrvUIAnim = null!;

    public UISprite sprite => CmpEmber_UISprite;

    public static CmpEmber Spawn(Transform parent)
    {
        var ember = UIComponents.ObjFromTemplate<CmpEmber>(cmpName, parent)!;
        ember.PlayAnimation(UIAnimationType.EmberOfLightLoop);
        return ember;
    }

    public void PlayAnimation(UIAnimationType animType)
    {
        sprite.Alpha = 1;
        CmpEmber_OrvUIAnim.PlayAnimation(animType);
    }

    public IEnumerator PlayToEndCR(UIAnimationType animType)
    {
        var finished = false;
        CmpEmber_OrvUIAnim.onAnimationFinished = () => finished = true;
        PlayAnimation(animType);
        CmpEmber_OrvUIAnim.onAnimationFinished = null;
        yield return Wait.Until(() => finished);
    }

    public IEnumerator FadeOutCR() => TweenRoutines.Fade(sprite, 1, 0, FadeTime);

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
