/*
 * Shows one value of an upgrade as text and two overlaid bars. Spawn loads the light animations,
 * SetContent fills the line for a level, and Upgrade refills it after a delay while a light may
 * run over the bar. Because the objects are pooled, the use counter separates one use from the
 * next, and a delayed refill checks it before touching anything.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>One value of an upgrade: the current value, and on the bar behind it the value after the next level.</summary>
public sealed class CmpUpgradeType : OrvCmp
{
    public const string CMP_NAME = "CmpUpgradeType";

    const float FADE_TIME = 0.15f;
    const float UpgradeDelay = 0.4f;

    /// <summary>
    /// The order matters: the index is both the value of upgradeBarType and the number in the
    /// clip's resource name.
    /// </summary>
    static readonly string[] upgradeAnimationNames = ["GREEN", "BLUE", "ORANGE", "YELLOW"];
    static readonly UIOrvAnimClip?[] upgradeAnimations = new UIOrvAnimClip?[upgradeAnimationNames.Length];

    OrvLabel Type_OrvLabel = null!;
    OrvLabel Amount_OrvLabel = null!;
    UISprite BarFill_UISprite = null!;
    UISprite BarFillHighlight_UISprite = null!;
    UIOrvAnimator BarFillAnimation_UIOrvAnimator = null!;
    UIWidget CmpUpgradeType_UIWidget = null!;

    /// <summary>
    /// Kept per object, so one that comes back from the pool doesn't have the same clips added to
    /// its animator again.
    /// </summary>
    bool instafound;

    /// <summary>A new number for every use, so that delayed actions of an earlier use are ignored.</summary>
    int use;

    public UpgradeDesc curDef = null!;

    public static CmpUpgradeType Spawn(Transform parent)
    {
        var line = UIComponents.ObjFromTemplate<CmpUpgradeType>(CMP_NAME, parent)!;
        line.LearnSweeps();
        // The animator stays off except while a light is running; Sweep turns it on.
        line.BarFillAnimation_UIOrvAnimator.Disable();
        return line;
    }

    void LearnSweeps()
    {
        if (instafound)
            return;
        instafound = true;
        for (var i = 0; i < upgradeAnimations.Length; i++)
            upgradeAnimations[i] = Game.LoadRes<UIOrvAnimClip>($"UI/UIAnimClips/ui_upgrade_{i}");
        BarFillAnimation_UIOrvAnimator.AddClipsIfNotNull(upgradeAnimationNames, upgradeAnimations);
    }

    public void SetContent(UpgradeDesc desc, string barSprite, string glowSprite, float currentFill, float nextFill, string amount)
    {
        curDef = desc;
        Type_OrvLabel.label.Text = Game.TEXT(desc.localizationToken);
        (BarFill_UISprite.Sprite, BarFillHighlight_UISprite.Sprite) = (barSprite, glowSprite);
        Fill(currentFill, nextFill, amount);
        // Restores the visibility that an earlier Hide may have faded to 0.
        CmpUpgradeType_UIWidget.Alpha = 1;
    }

    /// <summary>Shows the values at that level.</summary>
    public void SetContent(UpgradeDesc desc, int level) =>
        SetContent(desc, desc.GetBarSprite(), desc.GetGlowBarSprite(), desc.GetRatio(level), desc.GetRatio(level + 1), desc.GetNewAmountString(level, out _));

    void Fill(float current, float next, string amount)
    {
        (BarFill_UISprite.FillAmount, BarFillHighlight_UISprite.FillAmount) = (current, next);
        Amount_OrvLabel.label.Text = amount;
    }

    /// <summary>Shows that the level was reached. A light runs over the bar if the value has changed.</summary>
    public void Upgrade(int level)
    {
        // Captured now, because by the time the delayed action runs the object may have been
        // returned and filled with another value.
        var (desc, wanted) = (curDef, use);
        Game.DelayedFunction(
            () =>
            {
                // A different number means that Destroy has run since, so this refill belongs to
                // an earlier use.
                if (use != wanted)
                    return;
                Fill(desc.GetRatio(level), desc.GetRatio(level + 1), desc.GetNewAmountString(level, out _));
                TweenRoutines.Pop(Amount_OrvLabel.Transform, 0.1f, 0.1f);
            },
            UpgradeDelay
        );
        // Asks from the level before whether the step changed the value: reaching level 5 asks at
        // level 4. The lower bound keeps the question at level 1 or above.
        desc.GetNewAmountString(int.Max(1, level - 1), out var raised);
        // The clamp keeps unexpected bar types within the four names, so a value of 7 would use
        // the last one, index 3.
        if (raised)
            Sweep(int.Clamp((int)desc.upgradeBarType, 0, upgradeAnimationNames.Length - 1));
    }

    void Sweep(int colour)
    {
        BarFillAnimation_UIOrvAnimator.Enable();
        // Switches the animator off again when the clip ends, which restores the resting state set
        // in Spawn.
        BarFillAnimation_UIOrvAnimator.onFinished = BarFillAnimation_UIOrvAnimator.Disable;
        BarFillAnimation_UIOrvAnimator.PlayAnimationName(upgradeAnimationNames[colour], true);
    }

    /// <summary>
    /// Only fades the line; it still occupies its place until Destroy is called.
    /// </summary>
    public void Hide() => Game.StartCR(TweenRoutines.Fade(CmpUpgradeType_UIWidget, 1, 0, FADE_TIME));

    public override void Destroy()
    {
        base.Destroy();
        // Must change before the object can be reused, so that a refill still waiting from Upgrade
        // finds another number and stops.
        use++;
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
