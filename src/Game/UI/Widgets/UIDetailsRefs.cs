/*
 * Writes the details of a thing into whichever widgets the owner has assigned. The static helpers
 * do nothing for null, so the instance methods pass fields on without checking them. Clearing
 * means writing an empty text or sprite name. UpgradedJuice also keeps state, a highlighter that
 * it creates on first use.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>The widgets of a window that shows the details of a thing. Any of them may be missing.</summary>
public sealed class UIDetailsRefs
{
    public UILabel? nameLabel;
    public OrvLabel? nameOrvLabel;
    public UISprite? icon;
    public UISprite? frame;
    public UILabel? descLineOne;
    public OrvLabel? descLineOneOrvLabel;
    public UILabel? descLineTwo;
    public UILabel? atkLabel;
    public UILabel? atkAmount;
    public UISprite? attackTypeIcon;
    public UILabel? dpsLabel;
    public UILabel? dpsAmount;
    public UILabel? upgradeVal;
    public UISprite? upgradeFill;
    public UISprite? attackArrowSprite;
    public UISprite? dpsArrowSprite;
    public TweenPosition? attackArrowTween;
    public TweenPosition? dpsArrowTween;

    /// <summary>
    /// Leaves the upgrade number, its bar, the OrvLabels and the tweens as they are.
    /// </summary>
    public void ClearAllUIElements()
    {
        foreach (var label in new[] { nameLabel, descLineOne, descLineTwo, atkLabel, atkAmount, dpsLabel, dpsAmount })
            ClearLabel(label);
        foreach (var sprite in new[] { icon, frame, attackTypeIcon, attackArrowSprite, dpsArrowSprite })
            ClearSprite(sprite);
    }

    /// <summary>Shows the name in the colours of its type.</summary>
    public void Name(ILootDrop thing)
    {
        Write(nameLabel, thing.GetLootDropName());
        if (nameLabel is not null)
            (nameLabel.Color, nameLabel.EffectColor) = (thing.GetLootDropNameColor(), thing.GetLootDropNameEffectColor());
    }

    public void Picture(SpriteSet? atlas, string sprite, string frameSprite)
    {
        if (icon is not null)
        {
            icon.Atlas = atlas;
            icon.Sprite = sprite;
            // Comes last because the size is taken from the sprite that was just set.
            icon.MakePixelPerfect();
        }
        Show(frame, frameSprite);
        // Hidden through its alpha, so Show alone does not bring it back; ShowOrHide with a name
        // does.
        ShowOrHide(attackTypeIcon, "");
    }

    public static void ClearLabel(UILabel? label) => Write(label, "");

    public static void ClearSprite(UISprite? sprite) => Show(sprite, "");

    public static void Write(UILabel? label, string text)
    {
        if (label is not null)
            label.Text = text;
    }

    public static void Show(UISprite? sprite, string name)
    {
        if (sprite is not null)
            sprite.Sprite = name;
    }

    /// <summary>Hides a sprite that has no sprite name.</summary>
    public static void ShowOrHide(UISprite? sprite, string name)
    {
        Show(sprite, name);
        if (sprite is not null)
            sprite.Alpha = name == "" ? 0 : 1;
    }

    OrvSprite? upgradeFlash;

    /// <summary>The number pops, and the bar flashes and throws confetti along its filled part.</summary>
    public void UpgradedJuice()
    {
        if (upgradeFill is null)
            return;
        // Stays bound to the bar of the first call, even if upgradeFill is replaced later.
        if (upgradeFlash is null)
            (upgradeFlash = new OrvSprite()).Init(upgradeFill);
        if (upgradeVal is not null)
            TweenRoutines.Pop(upgradeVal.Transform, 0.2f, 0.2f);
        upgradeFlash.Highlight(Game.Def.onShowHighlight);
        var (bar, filled) = (upgradeFill.GetWorldBounds(), upgradeFill.FillAmount);
        // A line without height along the top of the filled part: a bar from x = 2 with width 4,
        // half filled, gives 2 to 4.
        var edge = Bounds.FromMinMax(new(bar.Min.X, bar.Max.Y, 0), new(bar.Min.X + bar.Size.X * filled, bar.Max.Y, 0));
        // The count grows with the filling: 0.5 gives 5 + 1 = 6, and an empty bar still gives 1.
        UI.ShowFireworkLine(edge, (int)MathF.Ceiling(filled * 10) + 1, 0.1f, true, null);
    }
}
