namespace Emberway;

/// <summary>
/// Four reels with one prize each, offered once in each area that has them. The last reel requires an advert. Closing the window gives up the reels
/// that still spin; if the game ends instead, they are offered again in the hub.
/// </summary>
public sealed class PopupPopupSlots_V3 : UIWindow
{
    /// <summary>Fixed prizes for the reels, in order.</summary>
    public sealed class Content() : UIRequest(UISubType.PopupPopupSlots_V3, UIType.Popup)
    {
        public List<AreaRewardOverride>? slotRewardOverrides;

        /// <summary>The reels that were still spinning when the game ended.</summary>
        public List<OpenReel>? interrupted;
    }

    const string Table = "SlotMachine";
    public const int Reels = 4;

    /// <summary>Seconds that the window waits for another touch in automatic play.</summary>
    const float AutoContinue = 4;

    OrvButton ContinueButton_OrvButton = null!;
    UISprite ContinueButton_UISprite = null!;
    OrvLabel ContinueLabel_OrvLabel = null!;
    UIGrid SlotGrid_UIGrid = null!;

    readonly List<CmpSlotMachine> cmps = [];
    readonly List<OpenReel> turning = [];
    LootTable lootTable = null!;
    Content? content;
    float autoContinueTime;

    protected override void OnMade() => ContinueButton_OrvButton.Subscribe(Back, SoundFXType.UiClickPositive);

    public override void SetContent(UIRequest request) => content = request as Content;

    public override void Init()
    {
        base.Init();
        autoContinueTime = AutoContinue;
        lootTable = Game.lootTableData.GetTableOfName(Table)!;
        UIComponents.CleanupOrvCmpList(cmps);
        turning.Clear();
        var interrupted = content?.interrupted;
        for (var i = 0; i < (interrupted?.Count ?? Reels); i++)
        {
            var rewards = RewardsOf(i);
            var reel = interrupted?[i] ?? new OpenReel { prize = rewards[0], wantsAdvert = i == Reels - 1 };
            rewards[0] = reel.prize;
            var cmp = CmpSlotMachine.Spawn(SlotGrid_UIGrid.Transform, panel.Depth);
            cmp.SetContent(rewards, reel.wantsAdvert);
            cmp.onStopped = () => Stopped(reel);
            cmps.Add(cmp);
            turning.Add(reel);
        }
        SlotGrid_UIGrid.Reposition();
    }

    List<RewardDef> RewardsOf(int reel)
    {
        var rewards = lootTable.GetRewardDefList(rollAndPutInTop: true, shuffle: true);
        if (Game.currentStartGameParams?.difficulty is { } difficulty)
        {
            foreach (var gold in rewards.Where(reward => reward.rewardType == RewardType.Gold))
                gold.amount = Game.GetRewardGoldValue(gold.amount, difficulty.monsterLevel);
        }
        if (content?.slotRewardOverrides?.ElementAtOrDefault(reel) is { rewardType: not RewardType.None, count: > 0 } firm)
            rewards[0] = new RewardDef
            {
                rewardType = firm.rewardType,
                defId = firm.defId,
                amount = firm.count,
            };
        return rewards;
    }

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    /// <summary>The first prize uses up the area's offer. The offer, the prize and the reels that still spin are saved together.</summary>
    void Stopped(OpenReel reel)
    {
        if (content?.interrupted is null && turning.Count == Reels)
        {
            if (Game.currentStartGameParams?.zoneArea is MapZoneArea area)
                Progress.CollectedSlotSpin(area.id, save: false);
            Progress.openReels.AddRange(turning);
        }
        turning.Remove(reel);
        Progress.openReels.Remove(reel);
    }

    protected override void Back()
    {
        if (Progress.openReels.RemoveAll(turning.Contains) > 0)
            PlayerManager.SavePlayerData(toCloud: false);
        Close();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var reel in cmps)
            reel.Tick(dt);
        ShowContinue();
        if (cmps.Exists(reel => reel.state == CmpSlotMachine.State.Stopping))
            autoContinueTime = AutoContinue;
        else if (Game.autoModeEnabled && !OrvADS.IsShowingAd && Game.DecrementTimer(ref autoContinueTime, dt))
            PlayOn();
    }

    /// <summary>The button gives up what still spins, so it doesn't invite before the free prizes stand.</summary>
    void ShowContinue()
    {
        var waits = cmps.Exists(reel => reel.StopsWithoutAdvert || reel.state == CmpSlotMachine.State.Stopping);
        ContinueButton_UISprite.Sprite = waits ? "button_small_wood" : "button_small_green";
        ContinueLabel_OrvLabel.Stroke = waits ? UILabelStrokeType.Brown : UILabelStrokeType.DarkGreen;
    }

    /// <summary>Automatic play takes the prizes that need no advert.</summary>
    void PlayOn()
    {
        if (cmps.Find(reel => reel.StopsWithoutAdvert) is { } free)
            free.ClickedStop();
        else
            Back();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(cmps);
    }
}
