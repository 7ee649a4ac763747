/*
 * Shows the combo's progress as one of six section sprites and its multiplier as a label. Spawn
 * makes the meter invisible, and each SetStats call then updates it, fading it in when there is
 * something to show and out when tick and level are both zero. The last section and level are
 * remembered so that flashes and pops come only with a change.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Six sections that fill until the next multiplier is reached.</summary>
public sealed class CmpComboMeter : OrvCmp
{
    const string CMP_NAME = "CmpComboMeter";
    const float SCREEN_HUD_POSX = 3;
    const float SCREEN_HUD_POSY = -108;
    const int NUM_SECTIONS = 6;
    const float FADE_TIME = 0.3f;
    const float FLASH_TIME = 0.3f;
    const int PoofDepth = 100;

    UIWidget CmpComboMeter_UIWidget = null!;
    UILabel ComboVal_UILabel = null!;
    UISprite FG_UISprite = null!;
    UISprite FGFlash_UISprite = null!;
    TweenAlpha FGFlash_TweenAlpha = null!;

    int curComboTick;
    int curComboLevel;

    public static CmpComboMeter Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpComboMeter>(CMP_NAME, parent)!;
        made.CmpComboMeter_UIWidget.Alpha = 0;
        made.transform.LocalPosition = made.transform.LocalPosition with { X = SCREEN_HUD_POSX, Y = SCREEN_HUD_POSY };
        made.FGFlash_TweenAlpha.Enabled = false;
        (made.curComboTick, made.curComboLevel) = (0, 0);
        return made;
    }

    /// <param name="maxed">The highest multiplier has been reached: the segments pulse.</param>
    public void SetStats(int comboTick, int comboLevel, bool maxed)
    {
        // Set before the early return, so a reset with maxed false also ends the pulsing.
        FGFlash_TweenAlpha.Enabled = maxed;
        if (comboTick == 0 && comboLevel <= 0)
        {
            Vanish();
            return;
        }
        // Starting at 0.01 lifts the alpha above the tested 0, so later calls don't begin the fade
        // again.
        if (CmpComboMeter_UIWidget.Alpha <= 0)
            Game.StartCR(TweenRoutines.Fade(CmpComboMeter_UIWidget, 0.01f, 1, FADE_TIME));
        ShowLevel(comboLevel);
        // Maps ticks to sections 0 to 5 and wraps around: tick 1 gives 0, tick 6 gives 5 and tick
        // 7 gives 0 again. Adding 5 instead of subtracting 1 keeps tick 0 from giving a negative
        // remainder.
        var section = (comboTick + NUM_SECTIONS - 1) % NUM_SECTIONS;
        if (section != curComboTick)
            Game.StartCR(TweenRoutines.Fade(FGFlash_UISprite, 0, 1, FLASH_TIME, UI.curves.flashCurve));
        curComboTick = section;
        ShowSections(comboTick < 1 ? "" : $"minecart_counter_{section}");
    }

    void Vanish()
    {
        ShowSections("");
        // Only a fully visible meter goes up in a poof; the fade below starts at 0.99, so repeated
        // zero calls stop here.
        if (CmpComboMeter_UIWidget.Alpha < 1)
            return;
        UI.ShowAnimationAt(transform.Parent!, transform.Position, UIAnimationType.TrashPoof, PoofDepth);
        Game.StartCR(TweenRoutines.Fade(CmpComboMeter_UIWidget, 0.99f, 0, FADE_TIME));
    }

    void ShowLevel(int comboLevel)
    {
        // The multiplier is one above the level: level 1 reads x2, and level 0 shows no text.
        ComboVal_UILabel.Text = comboLevel < 1 ? "" : $"x{comboLevel + 1}";
        if (comboLevel == curComboLevel)
            return;
        curComboLevel = comboLevel;
        TweenRoutines.Pop(ComboVal_UILabel.Transform);
        TweenRoutines.Pop(transform);
    }

    /// <summary>
    /// Both sprites get the same picture, so the flash covers just the filled sections.
    /// </summary>
    void ShowSections(string name) => FG_UISprite.Sprite = FGFlash_UISprite.Sprite = name;

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
