using Emberway.Utils;

namespace Emberway;

/// <summary>
/// Opens one chest after another and lists the contents of each. The player owns the rewards already; only gear that didn't fit into the inventory
/// still has to be sorted.
/// </summary>
public sealed class PopupBonusCollected : UIWindow
{
    const float FadeOutTime = 0.25f;

    sealed record BonusPopupData(RewardData rewardData, UIOrvAnimClip? chestOpenClip);

    readonly Queue<BonusPopupData> _queuedBonusData = [];
    readonly List<GearInstance> _allPendingGear = [];

    /// <summary>The pieces of gear of the current chest, which sound one by one when the player goes on.</summary>
    int _gearToGrant;

    Transform LootContainer_T = null!;
    OrvButton OkButton_OrvButton = null!;

    CmpLootCollected loot = null!;
    RewardData all = null!;
    Action? bonusPopupClosedCallback;
    Action? itemTransferShowCallback;
    Action? onRewardSequenceFinish;
    Routine? step;
    int gold;
    int gems;

    protected override void OnMade()
    {
        loot = CmpLootCollected.Spawn(LootContainer_T);
        loot.Title = "ui_common_rewards";
        OkButton_OrvButton.Subscribe(GoOnOrSkip, SoundFXType.UiClickPositive);
    }

    public override void SetContent(UIRequest request)
    {
        if (request is not UIBonusCollectedRequest { rewardData: { } reward } bonus)
            return;
        _queuedBonusData.Clear();
        _allPendingGear.Clear();
        (all, _gearToGrant, gold, gems) = (reward, 0, 0, 0);
        _queuedBonusData.Enqueue(new(reward, bonus.chestOpenClip));
        foreach (var chest in reward.chestRewardInsts ?? [])
            _queuedBonusData.Enqueue(new(chest.rewardData, ChestDef.GetChestOpenClip(DefManager.GetChestDef(chest.chestDefId))));
        (bonusPopupClosedCallback, itemTransferShowCallback, onRewardSequenceFinish) = (
            bonus.bonusPopupClosedCallback,
            bonus.itemTransferShowCallback,
            bonus.onRewardSequenceFinish
        );
    }

    public override void Init()
    {
        base.Init();
        step = Game.StartCR(CheckForNextRewardCR());
    }

    public override void SetAlternateSortOrder() => loot.SetSortOrder(panel.SortingOrder + 1);

    /// <summary>Shows the next chest, or closes the window after the last one.</summary>
    IEnumerator CheckForNextRewardCR()
    {
        for (; _gearToGrant > 0; _gearToGrant--)
        {
            Audio.PlaySound(SoundFXType.UiItemAppear);
            if (_gearToGrant > 1)
                yield return Wait.Seconds(Game.Def.chestGearDisplayDelay);
        }
        if (_queuedBonusData.TryDequeue(out var next))
            yield return ShowRewardData(next);
        else
            Close();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        foreach (var touch in Input.Touches)
            _cancelledOpenAnimation |= touch.Phase == TouchPhase.Began;
    }

    protected override OrvButton? OnlyButton => OkButton_OrvButton;

    protected override void Back() => GoOnOrSkip();

    /// <summary>The first press opens the chest at once, the next press continues.</summary>
    void GoOnOrSkip()
    {
        _cancelledOpenAnimation = true;
        if (CanClick() && step is { Running: false })
            step = Game.StartCR(CheckForNextRewardCR());
    }

    protected override IEnumerator TransOutCR()
    {
        step?.Stop();
        if (gold > 0)
            Game.ShowRewardBits(Chest_UISprite, gold, CurrencyType.Gold);
        if (gems > 0)
            Game.ShowRewardBits(Chest_UISprite, gems, CurrencyType.Gem);
        CmpTopInfo.Arrive(all);
        StartMotion(FadeOutDimCR(BGDim_UISprite, FadeOutTime));
        yield return FadeOutCR(Window_UIWidget, FadeOutTime);
        Take(ref bonusPopupClosedCallback)?.Invoke();
        var finished = Take(ref onRewardSequenceFinish);
        if (_allPendingGear.Count > 0)
        {
            Take(ref itemTransferShowCallback)?.Invoke();
            UI.ShowLootTransferScreen(LootTransferMode.Rewards, [.. _allPendingGear], finished);
            _allPendingGear.Clear();
        }
        else
        {
            finished?.Invoke();
        }
        yield return null;
    }

    /// <summary>Cleared before the call, since the callback may open this window again with new callbacks.</summary>
    static Action? Take(ref Action? callback)
    {
        var taken = callback;
        callback = null;
        return taken;
    }

    // The animation of one chest: it waits, shakes and opens, and its contents appear line by line.

    const float WaitTime = 0.5f;
    const float ShakeTime = 0.5f;
    const float ShakeRadius = 3;
    const float ButtonFadeTime = 0.5f;

    Transform ChestParent_T = null!;
    UISprite Chest_UISprite = null!;
    UIOrvAnimator Chest_UIOrvAnimator = null!;
    Transform LightBurst_T = null!;
    UISprite OkButton_UISprite = null!;

    bool _isChestAnimationFinished;
    bool _cancelledOpenAnimation;

    IEnumerator ShowRewardData(BonusPopupData shown)
    {
        loot.SetContent(ListOf(shown.rewardData), null);
        loot.gameObject.SetActive(false);
        LightBurst_T.SetActive(false);
        OkButton_UISprite.Alpha = 0;
        _isChestAnimationFinished = _cancelledOpenAnimation = false;

        Chest_UIOrvAnimator.PlayOneShotAnim(shown.chestOpenClip ?? Game.Def.genericChestClip, 1, () => _isChestAnimationFinished = true);
        Chest_UIOrvAnimator.Pause();
        for (var t = 0f; t < WaitTime && !_cancelledOpenAnimation; t += Clock.Delta)
            yield return null;
        Audio.PlaySound(SoundFXType.UiCollectSequence);
        for (var t = 0f; t < ShakeTime && !_cancelledOpenAnimation; t += Clock.Delta)
        {
            ChestParent_T.LocalPosition = new Vector3(Rng.InsideUnitCircle * ShakeRadius, 0);
            yield return null;
        }
        ChestParent_T.LocalPosition = Vector3.Zero;
        Chest_UIOrvAnimator.Play(true);
        yield return Wait.Until(() => _isChestAnimationFinished);

        LightBurst_T.SetActive(true);
        TweenRoutines.Pop(ChestParent_T, 0.2f, 0.2f);
        Chest_UISprite.Sparkle(4, 8, 0.06f);
        loot.gameObject.SetActive(true);
        yield return loot.TransInCR(true);
        (gold, gems) = (gold + shown.rewardData.gold, gems + shown.rewardData.gems);
        StartMotion(TweenRoutines.Fade(OkButton_UISprite, 0, 1, ButtonFadeTime));
    }

    List<ILootDrop> ListOf(RewardData reward)
    {
        _allPendingGear.AddRange(reward.pendingGear ?? []);
        _gearToGrant = reward.gear?.Length ?? 0;
        List<ILootDrop> list = [.. reward.pendingGear ?? [], .. reward.gear ?? [], .. reward.items ?? [], .. reward.tools ?? [], .. reward.keyItems ?? []];
        if (reward.gold > 0)
            list.Add(new CurrencyLoot { type = CurrencyType.Gold, amount = reward.gold });
        if (reward.gems > 0)
            list.Add(new CurrencyLoot { type = CurrencyType.Gem, amount = reward.gems });
        if (reward.xp > 0)
            list.Add(new XpLoot { amount = reward.xp });
        list.AddRange((reward.chestRewardInsts ?? []).Select(chest => new ChestInst { defId = chest.chestDefId, level = chest.level }));
        return list;
    }
}
