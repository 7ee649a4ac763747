namespace Emberway;

/// <summary>Four reels with a prize each, once for an area that offers them. The last one wants an advert.</summary>
public sealed class PopupPopupSlots_V3 : UIWindow
{
    /// <summary>Prizes that stand firm, reel by reel.</summary>
    public sealed class Content() : UIRequest(UISubType.PopupPopupSlots_V3, UIType.Popup)
    {
        public List<AreaRewardOverride>? slotRewardOverrides;
    }

    const string Table = "SlotMachine";
    const int Reels = 4;

    /// <summary>Seconds that the reels wait for the next touch in automatic play.</summary>
    const float AutoContinue = 4;

    OrvButton ContinueButton_OrvButton = null!;
    UIGrid SlotGrid_UIGrid = null!;

    readonly List<CmpSlotMachine> cmps = [];
    LootTable lootTable = null!;
    Content? content;
    float autoContinueTime;

    protected override void OnMade() => ContinueButton_OrvButton.Subscribe(Close, SoundFXType.UiClickPositive);

    public override void SetContent(UIRequest request) => content = request as Content;

    public override void Init()
    {
        base.Init();
        autoContinueTime = AutoContinue;
        lootTable = Game.lootTableData.GetTableOfName(Table)!;
        UIComponents.CleanupOrvCmpList(cmps);
        for (var i = 0; i < Reels; i++)
        {
            var reel = CmpSlotMachine.Spawn(SlotGrid_UIGrid.Transform, panel.Depth);
            reel.SetContent(RewardsOf(i), adRequired: i == Reels - 1);
            reel.onStopped = SpendSpin;
            cmps.Add(reel);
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

    /// <summary>With the first prize the area's offer is used up; both are saved together.</summary>
    static void SpendSpin()
    {
        if (Game.currentStartGameParams?.zoneArea is MapZoneArea area)
            PlatformManager.saveData!.playerData.mapCompletion.CollectedSlotSpin(area.id, save: false);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var reel in cmps)
            reel.Tick(dt);
        if (cmps.Exists(reel => reel.state == CmpSlotMachine.State.Stopping))
            autoContinueTime = AutoContinue;
        else if (Game.autoModeEnabled && !OrvADS.IsShowingAd && Game.DecrementTimer(ref autoContinueTime, dt))
            Close();
    }

    public override void Cleanup()
    {
        base.Cleanup();
        UIComponents.CleanupOrvCmpList(cmps);
    }
}
