/*
 * Fades a notice in when a quest step or task completes, and fades it out and opens the status on
 * a click.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>A notice for a completed task below the level; it opens the player's status.</summary>
public sealed partial class CmpTopInfo
{
    const float QuestFadeTime = 0.3f;

    UIWidget QuestCheckNotif_UIWidget = null!;
    OrvButton QuestCheckNotifBG_OrvButton = null!;

    public void QuestStepOrTaskComplete()
    {
        // A notice already up or still fading is left alone, so several completions share one.
        if (QuestCheckNotif_UIWidget.Object.ActiveSelf || QuestCheckNotif_UIWidget.Alpha > 0)
            return;
        QuestCheckNotif_UIWidget.Object.SetActive(true);
        Game.StartCR(TweenRoutines.Fade(QuestCheckNotif_UIWidget, 0, 1, QuestFadeTime));
    }

    public void ClickedQuestNotif()
    {
        var notice = QuestCheckNotif_UIWidget;
        if (!notice.Object.ActiveSelf || notice.Alpha <= 0)
            return;
        // Deactivated only after the fade, or the fade wouldn't be seen.
        Game.StartCR(TweenRoutines.Fade(notice, 1, 0, QuestFadeTime, onFinished: () => notice.Object.SetActive(false)));
        ShowStatusClicked();
    }
}
