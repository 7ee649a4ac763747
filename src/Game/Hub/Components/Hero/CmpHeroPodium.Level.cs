/*
 * Draws the level and the experience bar of one class. ShowLevelStats hides both for a class
 * without an instance, and otherwise writes texts, fill and sprite anew, with a look of its own
 * for the highest level.
 */
namespace Emberway;

public sealed partial class CmpHeroPodium
{
    Transform ClassLevelBar_T = null!;
    UISprite ClassLevelBarFill_UISprite = null!;
    OrvLabel ClassLevelBar_LBL_OrvLabel = null!;
    Transform ClassLevelNext_T = null!;
    Transform ClassCurLevelBG_T = null!;
    OrvLabel ClassCurLevel_LBL_OrvLabel = null!;

    /// <summary>Level and experience of a class that the player has; without one there is nothing to tell.</summary>
    public void ShowLevelStats(bool show, CharacterClassInst? inst)
    {
        ClassLevelBar_T.SetActive(inst is not null);
        ClassCurLevelBG_T.SetActive(inst is not null);
        // The texts keep their old values here, but their parents are hidden, and the next call
        // with an instance overwrites them.
        if (inst is null)
            return;
        var maxed = inst.level == DefManager.MaxLevel;
        ClassCurLevel_LBL_OrvLabel.label.Text = $"{inst.level}";
        // At the highest level the bar is full whatever XpProgress says, and the text and the sign
        // of the next level go.
        ClassLevelBarFill_UISprite.FillAmount = maxed ? 1 : inst.XpProgress;
        ClassLevelBarFill_UISprite.Sprite = maxed ? "exp_bar" : "exp_bar_fill_class";
        ClassLevelBar_LBL_OrvLabel.label.Text = maxed ? "" : inst.XpToNextLevelString;
        ClassLevelNext_T.SetActive(!maxed);
    }
}
