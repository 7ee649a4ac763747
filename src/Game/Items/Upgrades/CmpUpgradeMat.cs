/*
 * Shows one material of an upgrade with its icon and amount. SetContent fills it in but leaves it
 * invisible; ShowContentsCR then fades it in and flashes it, and HideCR fades it out. Destroy
 * returns the object to the pool. The hasEnough flag set by SetContent decides the colour of the
 * later flash.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A material for an upgrade; grey when the player lacks it.</summary>
public sealed class CmpUpgradeMat : OrvCmp
{
    public const string CMP_NAME = "CmpUpgradeMat";

    const float FADE_IN_TIME = 0.15f;
    const int PoofDepth = 99;

    UISprite Icon_UISprite = null!;
    OrvButton Icon_OrvButton = null!;
    OrvLabel Amount_OrvLabel = null!;
    UIWidget Contents_UIWidget = null!;
    UISprite FlashSprite_UISprite = null!;

    public bool hasEnough;

    public static CmpUpgradeMat Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpUpgradeMat>(CMP_NAME, parent)!;

    /// <summary>Hidden until it is revealed.</summary>
    public void SetContent(SpriteSet? atlas, string iconName, string frameName, int amount, bool enough, ItemDef? item)
    {
        Icon_UISprite.Show(atlas, iconName);
        // The flash uses the same icon, so it covers exactly the material's shape.
        FlashSprite_UISprite.Show(atlas, iconName);
        Icon_UISprite.Color = enough ? Colors.NORMAL_COLOR : Colors.DISABLED_COLOR;
        // A single piece shows no number: 1 gives an empty text and 3 gives "x3".
        Amount_OrvLabel.label.Text = amount < 2 ? "" : $"x{amount}";
        Amount_OrvLabel.SetColorAndStroke(enough ? UILabelColorType.White : UILabelColorType.Red, UILabelStrokeType.Black);
        // Both start at 0 because ShowContentsCR fades each of them up from there.
        Contents_UIWidget.Alpha = FlashSprite_UISprite.Alpha = 0;
        // Without an item there are no details to open, so null is passed instead of a handler.
        Icon_OrvButton.Subscribe(item is null ? null : () => UI.ShowItemDefDetailsPopup(item.id));
        hasEnough = enough;
    }

    public IEnumerator ShowContentsCR()
    {
        yield return TweenRoutines.Fade(Contents_UIWidget, 0, 1, FADE_IN_TIME);
        FlashSprite_UISprite.Color = hasEnough ? Color.White : Color.Red;
        // Started on its own, so a caller waiting for this routine continues once the contents are
        // visible and doesn't wait for the flash.
        Game.StartCR(TweenRoutines.Fade(FlashSprite_UISprite, 0, 1, FADE_IN_TIME, Game.Def.curves.flashCurve));
    }

    public IEnumerator HideCR()
    {
        // The puff is drawn on the active sub-screen and skipped when there is none; the fade
        // below runs either way.
        if (UI.activeSubscreen.Exists())
            UI.ShowAnimationAt(UI.activeSubscreen.Transform, transform.Position, UIAnimationType.TrashPoof, PoofDepth);
        yield return TweenRoutines.Fade(Contents_UIWidget, 1, 0, FADE_IN_TIME / 2);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
