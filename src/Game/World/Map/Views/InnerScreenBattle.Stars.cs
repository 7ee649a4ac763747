namespace Emberway;

/// <summary>Each area gives one star per difficulty, and certain numbers of stars give a reward.</summary>
public sealed partial class InnerScreenBattle
{
    OrvButton StarBar_Icon_OrvButton = null!;
    UISprite StarBar_Fill_UISprite = null!;
    UILabel StarLabel_UILabel = null!;
    UISprite Button_UISprite = null!;
    OrvLabel StarTitleLabel_OrvLabel = null!;

    void ClickedStars()
    {
        if (!inTransition)
            UI.ShowMilestonePopup();
    }

    /// <summary>Shows the progress to the next reward; the bar is full and the button yellow when there is none left.</summary>
    void FillStarBar()
    {
        var defs = AI_DefManager.milestoneData.defs;
        var stars = PlayerManager.Stars;
        var next = defs.FindIndex(def => def.enabled && stars < def.starRequirement);
        var all = next < 0;
        var cur = (all ? defs.FindLast(def => def.enabled) : defs[next])?.starRequirement ?? 0;
        var prev = next > 0 ? defs[next - 1].starRequirement : 0;
        StarLabel_UILabel.Text = $"{(all ? cur : stars)}/{cur}";
        StarBar_Fill_UISprite.FillAmount =
            all ? 1
            : cur == prev ? 0
            : Math.Clamp((stars - prev) / (float)(cur - prev), 0, 1);
        Button_UISprite.Sprite = all ? "button_small_yellow" : "button_small_wood";
        StarTitleLabel_OrvLabel.Stroke = all ? UILabelStrokeType.Red : UILabelStrokeType.Brown;
    }
}
