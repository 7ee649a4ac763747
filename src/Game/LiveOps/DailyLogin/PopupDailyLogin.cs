using Emberway.Utils;

namespace Emberway;

/// <summary>Shows the daily reward and the progress to the next cumulative reward. The player has received everything already.</summary>
public sealed class PopupDailyLogin : UIWindow
{
    const float GiftPace = 0.1f;
    const float ShakeTime = 1;
    const float FillTime = 0.3f;
    const int LastRow = 3;

    readonly List<CmpGiftIcon> gifts = [];
    DailyLogin.Visit? visit;

    UIGrid GiftGrid_UIGrid = null!;
    OrvButton CollectButton_OrvButton = null!;
    UISprite CollectButton_UISprite = null!;
    Transform LongTerm_T = null!;
    UISprite LongTermFill_UISprite = null!;
    UILabel LongTermDays_UILabel = null!;
    UISprite LongTermBG_UISprite = null!;
    UISprite LongTermIcon_UISprite = null!;
    UILabel LongTermAmount_UILabel = null!;
    Transform CumCollectedContainer_T = null!;

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        CollectButton_OrvButton.Subscribe(Collect, SoundFXType.UiClickPositive);
    }

    public override void Init()
    {
        base.Init();
        UIComponents.CleanupOrvCmpList(gifts);
        CollectButton_OrvButton.Object.SetActive(false);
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
        ShowLongTerm(visit.DaysBefore, false);
    }

    /// <summary>Centres the last row: seven rewards are shown in rows of four.</summary>
    void CentreLastRow()
    {
        if (gifts.Count % GiftGrid_UIGrid.Columns != LastRow)
            return;
        foreach (var gift in gifts[^LastRow..])
            gift.transform.LocalPosition += new Vector3(GiftGrid_UIGrid.Cell.X / 2, 0, 0);
    }

    void ShowLongTerm(int days, bool paid)
    {
        LongTerm_T.SetActive(visit!.Long is not null);
        if (visit.Long is not { reward: { } reward } goal)
            return;
        LongTermFill_UISprite.FillAmount = Progress(days);
        LongTermDays_UILabel.Text = $"{days}/{goal.requiredDays}";
        reward.SetIcon(LongTermIcon_UISprite);
        reward.SetQuantity(LongTermAmount_UILabel);
        LongTermBG_UISprite.Sprite = paid ? "frame_skill_max" : "frame_skill";
        CumCollectedContainer_T.SetActive(paid);
        LongTermAmount_UILabel.Object.SetActive(!paid);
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
        ShowLongTerm(days, visit.LongIsPaid);
        if (!visit.LongIsPaid || visit.Long!.reward is not { } reward)
            yield break;
        Audio.PlaySound(SoundFXType.UIRewardUnlock);
        CmpGiftIcon.Celebrate(LongTermIcon_UISprite, reward);
    }

    void Collect()
    {
        if (CanClick())
            Close();
    }

    protected override IEnumerator TransOutCR()
    {
        UI.DismissInfo();
        return base.TransOutCR();
    }

    public override void Cleanup()
    {
        UIComponents.CleanupOrvCmpList(gifts);
        base.Cleanup();
    }
}
