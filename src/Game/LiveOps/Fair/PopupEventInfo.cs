namespace Emberway;

/// <summary>Announces the raid or its event, with the rewards that can be won. It opens automatically once per raid.</summary>
public sealed class PopupEventInfo : UIWindow
{
    const float StepTime = 0.1f;
    const int LineLength = 20;
    const float LineDelay = 0.05f;
    const float LineWidth = 0.8f;

    UILabel TitleLabel_UILabel = null!;
    UISprite EventIcon_UISprite = null!;
    UILabel DescriptionLabel_UILabel = null!;
    UILabel RewardTitleLabel_UILabel = null!;
    UIGrid RewardGrid_UIGrid = null!;
    UIScrollView RewardMask_UIScrollView = null!;
    OrvButton GoButton_OrvButton = null!;
    UISprite GoButton_UISprite = null!;
    OrvButton Close_OrvButton = null!;

    readonly List<CmpEventReward> cmps = [];

    protected override void OnMade()
    {
        Close_OrvButton.Subscribe(Close);
        GoButton_OrvButton.Subscribe(ClickedGo, SoundFXType.UiClickPositive);
    }

    public override void Init()
    {
        base.Init();
        GoButton_OrvButton.Object.SetActive(false);
        MarkAsShown();
        SetLocalizedText();
        EventIcon_UISprite.Sprite = LiveOps.inst?.raid?.raidBGSprite ?? new LiveOps.Raid().raidBGSprite;
        UIComponents.CleanupOrvCmpList(cmps);
        if (SpecialEvent.Instance is { } running)
        {
            foreach (var entry in running.currencyRewards)
                Add().SetContent(entry.reward);
        }
        else if (Def is { } def)
        {
            foreach (var reward in RelicsOf(def.id))
                Add().SetContent(reward, RaidReward.DistType.Best, false);
        }
        RewardGrid_UIGrid.Reposition();
        RewardMask_UIScrollView.ForgetBounds();
        RewardMask_UIScrollView.ResetPosition();
        foreach (var picture in cmps)
            picture.gameObject.SetActive(false);
    }

    /// <summary>Called by all windows of the event, so that the announcement isn't shown after them.</summary>
    public static void MarkAsShown()
    {
        if (LiveOps.inst?.raid is { } raid)
            PlatformManager.saveData!.playerData.raidStartPopupShown = raid.timeSpan.startTime;
        PlayerManager.SavePlayerData(toCloud: false);
    }

    static MapRaidDef? Def => MapRaids.GetDefOfId(LiveOps.inst?.raid?.raidId ?? 0);

    CmpEventReward Add()
    {
        cmps.Add(CmpEventReward.Spawn(RewardGrid_UIGrid.Transform));
        return cmps[^1];
    }

    /// <summary>The relics that can be won in the raid, without duplicates.</summary>
    static IEnumerable<RaidReward> RelicsOf(int raidId) =>
        AI_DefManager
            .raidRewardData.GetRewardsForRaid(raidId, RaidReward.DistType.Total)
            .Concat(AI_DefManager.raidRewardData.GetRewardsForRaid(raidId, RaidReward.DistType.Best))
            .Where(reward => reward.unlockType == StarMilestone.Unlock.Relic)
            .DistinctBy(reward => reward.rewardDefId);

    public override void LocalizationChanged(LocalizedLanguage newLanguage)
    {
        base.LocalizationChanged(newLanguage);
        SetLocalizedText();
    }

    void SetLocalizedText()
    {
        var running = SpecialEvent.Instance;
        TitleLabel_UILabel.Text = Def?.Name ?? "";
        DescriptionLabel_UILabel.Text = running?.PopupDesc ?? Def?.Desc ?? "";
        RewardTitleLabel_UILabel.Text = Game.TEXT(running is null ? "ui_raid_rewards" : "ui_common_rewards");
    }

    void ClickedGo()
    {
        if (!CanClick())
            return;
        ScreenGame.instance.OrNone()?.RunRaidTab();
        Close();
    }

    protected override IEnumerator TransInCR()
    {
        yield return base.TransInCR();
        var isEvent = SpecialEvent.Instance is not null;
        if (isEvent)
            ShootLines(EventIcon_UISprite);
        foreach (var picture in cmps)
        {
            picture.gameObject.SetActive(true);
            Game.JuicyShow(picture.transform, true);
            yield return Wait.Seconds(StepTime);
        }
        yield return Game.JuicyShow(GoButton_OrvButton.Transform, true);
        if (isEvent)
            ShootLines(GoButton_UISprite);
        else
            UI.ShowFireworks(GoButton_UISprite, 6);
        GoButton_UISprite.Sparkle(10, 15, LineDelay);
    }

    static void ShootLines(UISprite across)
    {
        foreach (var goRight in (bool[])[true, false])
            UI.ShowFireworkLine(across, LineLength, LineDelay, goRight, InnerScreenEvent.EventBall, LineWidth);
    }

    protected override IEnumerator TransOutCR()
    {
        UI.DismissInfo();
        yield return base.TransOutCR();
    }
}
