namespace Emberway;

/// <summary>The contents of a bonus chest. The player accepts them, by watching an advert if one is available, or declines.</summary>
public sealed class SubScreenMysteryChestBonus : UIWindow
{
    OrvButton Close_OrvButton = null!;
    OrvButton CollectButton_OrvButton = null!;
    UILabel CollectLbl_UILabel = null!;
    Transform AdIcon_T = null!;
    Transform AdvertCaption_T = null!;
    UILabel TitleLabel_UILabel = null!;
    Transform RewardGrid_T = null!;
    UIGrid RewardGrid_UIGrid = null!;
    Transform Spinner_T = null!;
    UISprite Chest_UISprite = null!;
    Transform SuperRays_T = null!;
    Transform PaidGold_T = null!;
    UILabel PaidGoldLbl_UILabel = null!;

    readonly List<CmpMysteryChestReward> _cmpRewards = [];
    UIShowMysteryChestPopupRequest _request = null!;
    MysteryChestInst mysteryChest = null!;

    /// <summary>An advert is playing or the server hasn't replied, so nothing has been decided yet.</summary>
    bool choosing;

    /// <summary>The rewards are shown after the window has closed; the run stays paused until then.</summary>
    bool rewardsFollow;

    bool IsSuper => mysteryChest.chestType == MysteryChestType.SuperMystery;

    protected override void OnMade()
    {
        Close_OrvButton.Subscribe(Decline);
        CollectButton_OrvButton.Subscribe(CollectClicked, SoundFXType.UiClickPositive);
    }

    public override bool SceneCanBeClicked() => false;

    public override void SetContent(UIRequest request)
    {
        _request = (UIShowMysteryChestPopupRequest)request;
        mysteryChest = _request.mysteryChest!;
        rewardsFollow = false;
        TitleLabel_UILabel.Text = Game.TEXT(IsSuper ? "ui_super_mystery_chest" : "ui_mystery_chest");
        CollectLbl_UILabel.Text = Game.TEXT("ui_common_collect");
        var costsAdvert = OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT);
        AdIcon_T.SetActive(costsAdvert);
        AdvertCaption_T.SetActive(costsAdvert);
        Chest_UISprite.Sprite = mysteryChest.GetIconName();
        SuperRays_T.SetActive(IsSuper);
        UIComponents.CleanupOrvCmpList(_cmpRewards);
        foreach (var reward in mysteryChest.rewards)
        {
            var shown = CmpMysteryChestReward.Spawn(RewardGrid_T);
            shown.SetContent(reward);
            _cmpRewards.Add(shown);
        }
        RewardGrid_UIGrid.Reposition();
        PaidGold_T.SetActive(false);
        ShowPaidGold();
        Choose(false);
        MetricManager.SubmitMysteryChestRewardsPresented(mysteryChest, mysteryChest.rewards);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        ShowPaidGold();
    }

    /// <summary>The gold of the chest is the player's already, whatever happens to the rest. It is paid about when the window opens.</summary>
    void ShowPaidGold()
    {
        if (PaidGold_T.Object.ActiveSelf == mysteryChest.paidGold > 0)
            return;
        PaidGold_T.SetActive(mysteryChest.paidGold > 0);
        PaidGoldLbl_UILabel.Text = Game.TEXT("ui_mystery_chest_paid").Replace("{AMOUNT}", mysteryChest.paidGold.ToCommaString());
    }

    void Choose(bool busy)
    {
        choosing = busy;
        Spinner_T.SetActive(busy);
        CollectButton_OrvButton.Object.SetActive(!busy);
    }

    void CollectClicked()
    {
        if (choosing || !CanClick())
            return;
        if (!OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
        {
            CollectBonus(collected: true, watchedAd: false);
            return;
        }
        choosing = true;
        MetricManager.SubmitMysteryChestWatchAd(mysteryChest, mysteryChest.rewards);
        OrvADS.ShowRewardedAd(Watched, OrvADS.DEFAULT_PLACEMENT);
    }

    /// <summary>When the advert was closed early, the player can try again.</summary>
    void Watched(bool toItsEnd)
    {
        choosing = false;
        if (toItsEnd)
            CollectBonus(collected: true, watchedAd: true);
    }

    void Decline()
    {
        if (!choosing && CanClick())
            CollectBonus(collected: false, watchedAd: false);
    }

    /// <summary>Escape leaves the chest for another run.</summary>
    protected override void Back()
    {
        if (!choosing)
            base.Back();
    }

    void CollectBonus(bool collected, bool watchedAd)
    {
        Choose(true);
        ServerManager.SendRequest(
            new CollectMysteryChestBonusRequest
            {
                function = "BattleService.CollectMysteryChest",
                id = mysteryChest.id,
                collected = collected,
                watchedAd = watchedAd,
            },
            json =>
            {
                if (ServerManager.GetResponseOfType(json, out CollectMysteryChestBonusResponse reply) && reply.success)
                    Collected(reply, watchedAd);
                else
                    Refused();
            },
            _ => Refused()
        );
    }

    void Refused()
    {
        Choose(false);
        UI.Tell("ui_request_failed_title", "ui_request_failed_body");
    }

    /// <summary>The rewards have been saved already and only have to be shown.</summary>
    void Collected(CollectMysteryChestBonusResponse reply, bool watchedAd)
    {
        choosing = false;
        rewardsFollow = reply.collected;
        Close();
        if (!reply.collected)
            return;
        if (Game.currentStats is { } run)
        {
            foreach (var drop in mysteryChest.rewards.SelectMany(reward => reward.CreateNewLootDrops()))
                run.AddNewLoot(drop);
        }
        foreach (var gear in reply.rewardData.gear ?? [])
            LootDroplet.TryToAutoEquipGear(gear);
        MetricManager.SubmitMysteryChestBonusRewarded(mysteryChest, watchedAd, reply.rewardData);
        Game.HandleRewards(
            reply.rewardData,
            rewardSequenceFinished: _request.onComplete,
            chestOpenClip: IsSuper ? Game.Def.superMysteryChestClip : Game.Def.mysteryChestClip,
            showLevelUpEffect: true
        );
    }

    protected override IEnumerator TransOutCR()
    {
        yield return base.TransOutCR();
        if (!rewardsFollow)
            _request.onComplete?.Invoke();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(_cmpRewards);
    }
}
