/*
 * Shows a jump charge from 0 to 1 as a fill bar that fades in while there is charge and fades out
 * at zero. Spawn starts it empty and transparent; UpdateBars is then called repeatedly with the
 * current charge.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Shows how high the cart will jump when the touch is released.</summary>
public sealed class CmpMinecartJumpBar : OrvCmp
{
    const string CMP_NAME = "CmpMinecartJumpBar";
    const float FADE_IN_OUT_TIME = 0.05f;

    UIWidget CmpMinecartJumpBar_UIWidget = null!;
    UISprite Fill_UISprite = null!;
    UISprite FillAnimated_UISprite = null!;

    public bool IsActivelyCharging => Fill_UISprite.FillAmount is > 0 and < 1;

    public static CmpMinecartJumpBar Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpMinecartJumpBar>(CMP_NAME, parent)!;
        made.CmpMinecartJumpBar_UIWidget.Alpha = made.Fill_UISprite.FillAmount = made.FillAnimated_UISprite.FillAmount = 0;
        return made;
    }

    public void UpdateBars(float amount)
    {
        // Compares with the old fill, so it must come before the assignment below; the sound then
        // plays once on reaching full charge.
        if (amount >= 1 && Fill_UISprite.FillAmount < 1)
            Audio.PlaySound(SoundFXType.BattleSpecialAttackMaxed);
        Fill_UISprite.FillAmount = amount;
        FillAnimated_UISprite.FillAmount = amount >= 1 ? amount : 0;
        var alpha = CmpMinecartJumpBar_UIWidget.Alpha;
        // Fades start from alpha 0 or 1. Their first values, 0.01 and 0.99, lie outside both
        // tests, so a running fade isn't started again.
        if (amount > 0 && alpha <= 0)
            Game.StartCR(TweenRoutines.Fade(CmpMinecartJumpBar_UIWidget, 0.01f, 1, FADE_IN_OUT_TIME));
        else if (amount <= 0 && alpha >= 1)
            Game.StartCR(TweenRoutines.Fade(CmpMinecartJumpBar_UIWidget, 0.99f, 0, FADE_IN_OUT_TIME));
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
