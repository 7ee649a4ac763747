/*
 * Shows one daily challenge and lets the player collect its reward. SetContent binds the object to
 * the player's entry for a tier and draws the progress seen last time. SyncUpCR then moves the bar
 * to the real progress and marks it as seen, which can bring up the collect button. A tap runs
 * Collect, which pays through SpecialEventCompletion, saves, and starts DepleteCR. SetProgress
 * draws from progInst, currentProgress and canCollect, so these have to be up to date before it is
 * called.
 */
using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>One of the daily challenges. Its bar moves from the progress that the player last saw to the current one.</summary>
public sealed class CmpEventChallenge : OrvCmp
{
    const string CMP_NAME = "CmpEventChallenge";
    const float CountTime = 0.5f;
    const float DepleteTime = 0.3f;
    const float BallInterval = 0.1f;

    OrvButton LongtermRewardCollect_OrvButton = null!;
    UILabel EntryProgressLabel_UILabel = null!;
    OrvLabel EntryTitleLabel_OrvLabel = null!;
    UILabel LongtermRewardLabel_UILabel = null!;
    UISprite LongtermRewardBG_UISprite = null!;
    UISprite LongtermRewardIcon_UISprite = null!;
    UISprite EntryProgressFill_UISprite = null!;
    UISprite EntryCollectButton_UISprite = null!;
    Transform EntryCompleted_T = null!;
    Transform LongTermCollectedContainer_T = null!;

    /// <summary>The player's progress in the challenge; an empty object when there is none.</summary>
    DailyActivityProgress progInst = null!;

    /// <summary>The visible progress, 0 to 1.</summary>
    float currentProgress;
    bool canCollect;

    public static CmpEventChallenge Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpEventChallenge>(CMP_NAME, parent)!;

    static SpecialEventCompletion? Progress => SpecialEventCompletion.Instance;

    /// <summary>
    /// The check avoids a division by zero for the empty object. 3 of 4 gives 0.75, and a count
    /// above the requirement stays at 1.
    /// </summary>
    float Share(int count) => progInst.required > 0 ? Math.Clamp((float)count / progInst.required, 0, 1) : 0;

    /// <param name="index">The index of the tier.</param>
    public void SetContent(DailyActivity activity, int index)
    {
        // Has to run before the lookup below, which would otherwise find no entry. If a tier has
        // no challenges the list stays empty, and the substitute object is used.
        if (Progress is { dailyActivities.Count: 0 } progress)
            progress.SetNewDailyActivitys(true);
        // The substitute is not added to the player's list, so changes to it are not saved.
        progInst = Progress?.dailyActivities.ElementAtOrDefault(index) ?? new DailyActivityProgress { required = activity.required };
        currentProgress = Share(progInst.showedProgress);
        EntryTitleLabel_OrvLabel.label.Text = Game.TEXT($"ui_activity_type_{(int)activity.type}");
        LongtermRewardIcon_UISprite.Sprite = SpecialEvent.Instance?.Tiers.ElementAtOrDefault(index)?.iconName ?? "";
        LongtermRewardLabel_UILabel.Text = activity.rewardAmount.ToCommaString();
        // Drops a callback left from earlier content; SetProgress sets it again only when the
        // reward can be collected.
        LongtermRewardCollect_OrvButton.clickCallback = null;
        // With 5 required, 5 reached and 3 seen, this is still false. The button then waits for
        // SyncUpCR to fill the bar.
        canCollect = IsReady;
        LongtermRewardCollect_OrvButton.Object.SetActive(canCollect);
        SetProgress(false);
    }

    /// <summary>True when the reward can be collected and the player has seen the full bar.</summary>
    bool IsReady => progInst is { IsFinished: true, collected: false } && progInst.showedProgress >= progInst.required;

    void SetProgress(bool withJuice)
    {
        var collected = progInst.collected;
        EntryProgressLabel_UILabel.Text = $"{progInst.showedProgress:n0}/{progInst.required:n0}";
        EntryProgressFill_UISprite.FillAmount = currentProgress;
        EntryCollectButton_UISprite.Object.SetActive(canCollect);
        EntryCompleted_T.SetActive(collected);
        LongTermCollectedContainer_T.SetActive(collected);
        LongtermRewardLabel_UILabel.Object.SetActive(!collected);
        // canCollect is tested first, so DepleteCR must clear it before the title can take the
        // collected colour.
        EntryTitleLabel_OrvLabel.Color =
            canCollect ? UILabelColorType.WoodBrown
            : collected ? UILabelColorType.Beige
            : UILabelColorType.White;
        // The rest only brings up the button, so a challenge that can't be collected needs nothing
        // more.
        if (!canCollect)
            return;
        LongtermRewardIcon_UISprite.Sparkle(2, 5, 0.05f);
        if (withJuice)
        {
            Audio.PlaySound(SoundFXType.UIRewardUnlock);
            UI.ShowFireworkLine(LongtermRewardBG_UISprite, 6, 0, true, InnerScreenEvent.EventBall);
        }
        Game.JuicyShow(LongtermRewardCollect_OrvButton.Transform, true);
        LongtermRewardCollect_OrvButton.clickCallback = Collect;
    }

    /// <summary>Animates the progress since the last visit.</summary>
    public IEnumerator SyncUpCR()
    {
        // SetContent has already drawn this state, including the button for a full bar that was
        // seen but not collected.
        if (progInst.progress == progInst.showedProgress)
            yield break;
        // The callback writes currentProgress as well as the fill, so SetProgress and DepleteCR
        // continue from where the bar stopped.
        yield return TweenRoutines.FloatCounter(
            value => EntryProgressFill_UISprite.FillAmount = currentProgress = value,
            currentProgress,
            Share(progInst.progress),
            CountTime,
            UI.curves.transIn
        );
        // IsReady compares showedProgress with the requirement, so this must be stored first or
        // the button would not appear.
        progInst.showedProgress = progInst.progress;
        canCollect = IsReady;
        SetProgress(true);
    }

    void Collect()
    {
        // Collect returns false for a reward that was already taken, so a second tap neither pays
        // nor saves. The save comes afterwards, to include both the currency and the collected
        // flag.
        if (Progress?.Collect(progInst) != true)
            return;
        PlayerManager.SavePlayerData(toCloud: false);
        Audio.PlaySound(SoundFXType.UIPositiveSound);
        InnerScreenEvent.instance.OrNone()?.InitSpecialEvent();
        Game.JuicyShow(LongtermRewardCollect_OrvButton.Transform, false);
        Game.StartCR(DepleteCR());
    }

    /// <summary>Collects the reward: the bar empties, and currency flies out along the way.</summary>
    IEnumerator DepleteCR()
    {
        UI.ShowFireworks(EntryCollectButton_UISprite, 6);
        // Otherwise SetProgress at the end would show the button again and set its callback.
        canCollect = false;
        var currency = SpecialEvent.Instance?.currency ?? CurrencyType.None;
        var gathered = 0f;
        yield return TweenRoutines.FloatCounter(Emit, currentProgress, 0, DepleteTime, UI.curves.transOut);
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        SetProgress(false);

        void Emit(float value)
        {
            gathered += value;
            if (gathered < BallInterval)
                return;
            gathered -= BallInterval;
            var place = InnerScreenEvent.PointOn(EntryProgressFill_UISprite, value);
            CmpUIAnim.ShootCurrency(currency, place);
            CmpUIAnim.ShootCurrency(currency, place);
            InnerScreenEvent.EventBall(place);
        }
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
