namespace Emberway;

/// <summary>An animated decoration in a shop.</summary>
public sealed class CmpMerchantDecor : OrvCmp
{
    const string CMP_NAME = "CmpMerchantDecor";

    UISprite Sprite_UISprite = null!;
    UIOrvAnimator Sprite_UIOrvAnimator = null!;

    public static CmpMerchantDecor Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpMerchantDecor>(CMP_NAME, parent)!;

    public void SetContent(MerchantDecoration decoration)
    {
        transform.LocalPosition = new Vector3(decoration.position, 0);
        if (decoration.clips.RandElement() is { } clip)
            Sprite_UIOrvAnimator.PlayLoopAnim(clip);
        Sprite_UISprite.Alpha = decoration.alpha;
        Sprite_UISprite.MakePixelPerfect();
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
