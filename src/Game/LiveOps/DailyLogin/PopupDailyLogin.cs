using Emberway.Utils;

namespace Emberway;

/// <summary>
/// Shows the daily reward and the progress to the next cumulative reward. The player has received everything already, also what is still to be
/// collected here.
/// </summary>
public sealed class PopupDailyLogin : UIWindow
{
    const float GiftPace = 0.1f;
    const float ShakeTime = 1;
    const float FillTime = 0.3f;
    const float CollectedTime = 1;
    const int LastRow = 3;

    readonly List<CmpGiftIcon> gifts = [];
    DailyLogin.Visit? visit;

    /// <summary>The cumulative reward has been reached, and the player hasn't tapped it yet.</summary>
    bool canCollectCum;

    UIGrid GiftGrid_UIGrid = null!;
    OrvButton CollectButton_OrvButton = null!;
    UISprite CollectButton_UISprite = null!;
    Transform LongTerm_T = null!;
    UISprite LongTermFill_UISprite = null!;
    UILabel LongTermDays_UILabel = null!;
    UISprite LongTermBG_UISprite = null!;
    UISprite LongTermIcon_UISprite = null!;
    UILabel LongTermAmount_UILabel = null!;
    OrvButton CumCollectButton_OrvButton = null!;
    Transform CumCollectedContainer_T = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        CollectButton_OrvButton.Subscribe(Collect, SoundFXType.UiClickPositive);
        CumCollectButton_OrvButton.Subscribe(CollectCum, SoundFXType.None);
    }

    protected override OrvButton? OnlyButton => CollectButton_OrvButton;

    public override void Init()
    {
        base.Init();
        UIComponents.CleanupOrvCmpList(gifts);
        CollectButton_OrvButton.Object.SetActive(false);
        canCollectCum = false;
        visit = DailyLogin.latest;
        if (visit is null)
            return;
        for (var day = 0; day < visit.Bonus.rewards.Count; day++)
        {
            var gift = CmpGiftIcon.Spawn(GiftGrid_UIGrid.Transform);
            gift.SetContent(visit.Bonus.rewards[day], day + 1, day < visit.Day, day == visit.Day);
            gift.transform.SiblingIndex = day;
            gifts.Add(gift);
        }
        GiftGrid_UIGrid.Reposition();
        CentreLastRow();
        foreach (var gift in gifts)
            gift.gameObject.SetActive(false);
        SetCurrentCumAmount(visit.DaysBefore);
    }

    /// <summary>Centres the last row: seven rewards are shown in rows of four.</summary>
    void CentreLastRow()
    {
        if (gifts.Count % GiftGrid_UIGrid.Columns != LastRow)
            return;
        foreach (var gift in gifts[^LastRow..])
            gift.transform.LocalPosition += new Vector3(GiftGrid_UIGrid.Cell.X / 2, 0, 0);
    }

    /// <returns>True when the cumulative reward can be collected.</returns>
    bool SetCurrentCumAmount(int days)
    {
        LongTerm_T.SetActive(visit!.Long is not null);
        if (visit.Long is not { reward: { } reward } goal)
            return false;
        canCollectCum = days > visit.DaysBefore && visit.LongIsPaid;
        LongTermFill_UISprite.FillAmount = Progress(days);
        LongTermDays_UILabel.Text = $"{days}/{goal.requiredDays}";
        reward.SetIcon(LongTermIcon_UISprite);
        reward.SetQuantity(LongTermAmount_UILabel);
        LongTermBG_UISprite.Sprite = canCollectCum ? "frame_skill_selected" : "frame_skill";
        ShowCumCollected(false);
        return canCollectCum;
    }

    void ShowCumCollected(bool collected)
    {
        CumCollectButton_OrvButton.Object.SetActive(canCollectCum);
        CumCollectedContainer_T.SetActive(collected);
        LongTermAmount_UILabel.Object.SetActive(!collected);
    }

    void CollectCum()
    {
        if (!canCollectCum)
            return;
        canCollectCum = false;
        Audio.PlaySound(SoundFXType.UiClickPositive);
        LongTermBG_UISprite.Sprite = "frame_skill_max";
        ShowCumCollected(true);
        CmpGiftIcon.Celebrate(LongTermIcon_UISprite, visit!.Long!.reward!);
    }

    float Progress(int days) => float.Clamp((float)days / int.Max(1, visit!.Long!.requiredDays), 0, 1);

    protected override IEnumerator TransInCR()
    {
        yield return base.TransInCR();
        if (visit is null)
            yield break;
        foreach (var gift in gifts)
        {
            Game.JuicyShow(gift.transform, true);
            yield return Wait.Seconds(GiftPace);
        }
        var today = gifts[visit.Day];
        Audio.PlaySound(SoundFXType.UiCollectSequence);
        yield return TweenRoutines.Shake(today.Icon.Transform, 2, 40, ShakeTime);
        today.SetContent(visit.Gift, visit.Day + 1, collected: true, isCurrent: false);
        CmpGiftIcon.Celebrate(today.Icon, visit.Gift);
        if (visit.Long is not null)
            yield return FillLongTermCR();
        yield return Game.JuicyShow(CollectButton_OrvButton.Transform, true);
        CollectButton_UISprite.Sparkle(2, 5, 0.05f);
    }

    IEnumerator FillLongTermCR()
    {
        var days = visit!.DaysBefore + 1;
        yield return TweenRoutines.FloatCounter(fill => LongTermFill_UISprite.FillAmount = fill, Progress(visit.DaysBefore), Progress(days), FillTime);
        if (!SetCurrentCumAmount(days))
            yield break;
        Audio.PlaySound(SoundFXType.UIRewardUnlock);
        UI.ShowFireworkLine(LongTermIcon_UISprite, 12, 0, false);
        LongTermIcon_UISprite.Sparkle(2, 5, 0.05f);
    }

    void Collect()
    {
        if (CanClick())
            Close();
    }

    protected override IEnumerator TransOutCR()
    {
        if (canCollectCum)
        {
            CollectCum();
            yield return Wait.Seconds(CollectedTime);
        }
        UI.DismissInfo();
        yield return base.TransOutCR();
    }

    public override void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(gifts);
        base.Cleanup();
    }
}
