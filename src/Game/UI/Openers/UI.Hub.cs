namespace Emberway;

/// <summary>Methods that open the hub's views. None of them checks whether its view is already open.</summary>
public static partial class UI
{
    public static void ShowGearShop(SubScreenGear_V3.Tab startingTab) => SubScreenRequests.Enqueue(new SubScreenGear_V3.Content { startingTab = startingTab });

    public static void ShowAbilityPopup(int slotIndex) => SubScreenRequests.Enqueue(new SubScreenAbilities_V3.Content { slotIndex = slotIndex });

    public static void ShowSkillsPopup() => SubScreenRequests.Enqueue(MakeRequest(UISubType.SubScreenSkills_V3, UIType.SubScreen));

    public static void ShowRelicsPopup() => SubScreenRequests.Enqueue(MakeRequest(UISubType.SubScreenRelics_V3, UIType.SubScreen));

    /// <summary>Does nothing when the area can't be played at that difficulty.</summary>
    public static void ShowLevelSelectPopup(MapZoneArea area, MapAreaDef? mapAreaDef, MapZoneDef zone, MapModeDifficulty difficulty)
    {
        if (area.difficulties.Exists(entry => entry.difficulty == difficulty))
            SubScreenRequests.Enqueue(
                new SubScreenLevelSelect_V3.Content
                {
                    mapAreaDef = mapAreaDef,
                    zone = zone,
                    area = area,
                    difficulty = difficulty,
                }
            );
    }

    public static void ShowUpgradeSubscreen(UpgradeSubScreenRequest request) => SubScreenRequests.Enqueue(request);

    public static void ShowPowerupPopup(GenericMilestone.Type type) => PopupRequests.Enqueue(new PopupPowerBonus.Contents { milestoneType = type });

    public static void ShowMilestonePopup() => ShowPopup(UISubType.PopupMilestones_V3);

    public static void ShowMoreInfoPopup() => ShowPopup(UISubType.PopupStats_V3);

    public static void ShowPlayerStatusPopup(PlayerStatusTab startingTab) =>
        PopupRequests.Enqueue(new UIPlayerStatusPopupRequest { startingTab = startingTab });

    public static void ShowLeaderboardPopup(LeaderboardType type, int defId, LeaderboardTimeframe timeframe) =>
        PopupRequests.Enqueue(
            new UIShowLeaderboardRequest
            {
                leaderboardType = type,
                defId = defId,
                timeframe = timeframe,
            }
        );

    public static void ShowLocationClosedPopup(int nodeDefId) => PopupRequests.Enqueue(new PopupLocationClosedRequest { nodeDefId = nodeDefId });

    public static void ShowSubmitErrorPopup(string logMessage, string stackTrace) =>
        PopupRequests.Enqueue(new UIShowErrorReportPopup { logMessage = logMessage, stackTrace = stackTrace });

    /// <summary>Shows what the completed area has brought. It is given now, unless the area's boss has died: then the hero has it already.</summary>
    public static void ShowSubScreenGrades(AreaStats? stats)
    {
        if (AreaRewards.Settle(stats) is not { } results)
            return;
        ScreenHUD.instance.OrNone()?.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelEnd);
        SubScreenRequests.Enqueue(results);
    }

    // An advertisement for another game, for regular players.

    static GamePromoDef? GamePromo => PlatformManager.saveData?.playerData.liveOpsInst?.globalSettings?.gamePromoDef;

    /// <summary>True while the promotion runs and the player has neither followed nor declined it.</summary>
    public static bool CanShowGamePromo() =>
        GamePromo is { FollowURL: not "" } promo
        && Game.canShowGamePromo
        && promo.TimeSpan.IsActive
        && Clock.RealTime > promo.MinimumTimeMins * 60
        && PlayerManager.PlayerLevel >= promo.MinimumLevel
        && PlatformManager.saveData!.playerData is var player
        && !player.GamePromoFollowedURLS.Contains(promo.FollowURL)
        && !player.GamePromoNoThanksURLS.Contains(promo.FollowURL);

    public static bool TryShowingGamePromo()
    {
        if (!CanShowGamePromo())
            return false;
        PopupRequests.Enqueue(new PopupGamePromoRequest { gamePromo = GamePromo });
        return true;
    }

    /// <summary>Ends when the player has answered the promotion, or at once when there is none.</summary>
    public static IEnumerator TryShowingGamePromoCR()
    {
        if (TryShowingGamePromo())
            yield return Wait.While(() => PopupRequests.Any(request => request is PopupGamePromoRequest) || IsPopupActive(UISubType.PopupGamePromo));
    }

    // Minigames, prizes and rewards that didn't fit into the inventory.

    /// <param name="slotRewardOverrides">Fixed prizes, reel by reel.</param>
    public static void ShowSlotRewardsPopup(List<AreaRewardOverride>? slotRewardOverrides) =>
        PopupRequests.Enqueue(new PopupPopupSlots_V3.Content { slotRewardOverrides = slotRewardOverrides });

    /// <summary>Shows the reels that were still spinning when the game was closed.</summary>
    public static void ShowInterruptedReels()
    {
        if (PlatformManager.saveData!.playerData.mapCompletion.openReels is { Count: > 0 } open)
            PopupRequests.Enqueue(new PopupPopupSlots_V3.Content { interrupted = [.. open.Take(PopupPopupSlots_V3.Reels)] });
    }

    public static void ShowWheelRewardsPopup(bool specialEventWheel) =>
        PopupRequests.Enqueue(new PopupWheel_V3.Content { isASpecialEventWheel = specialEventWheel });

    public static void ShowMinigameRules(PopupMinigameRulesRequest request) => PopupRequests.Enqueue(request);

    public static void ShowMinigamePrizes(PopupPrizesRequest request) => PopupRequests.Enqueue(request);

    public static void ShowChooseChestRoundOverPopup(int numUnopenedChests, int numHearts, int round, int bonusPoints, Action? completeCallback) =>
        PopupRequests.Enqueue(
            new UIChooseChestRoundOverRequest
            {
                numUnopenedChests = numUnopenedChests,
                numHearts = numHearts,
                round = round,
                bonusPoints = bonusPoints,
                closeCallback = completeCallback,
            }
        );

    public static void ShowGemAdOrLeaveNookPopup(GemsAdOrLeaveRequestType requestType, bool forced, float percent = 0, float gracePeriod = 0) =>
        PopupRequests.Enqueue(
            new UIGemsAdOrLeaveRequest
            {
                requestType = requestType,
                forced = forced,
                percent = percent,
                gracePeriod = gracePeriod,
            }
        );

    public static void ShowCaughtAFishPopup(FishInstance caught) => PopupRequests.Enqueue(new UICaughtAFishRequest { caught = caught });

    public static void ShowMiniEntrance(UIMiniEntranceRequest request) => SubScreenRequests.Enqueue(request);

    public static void ShowLootTransferScreen(LootTransferMode mode, ILootDrop[] lootToTransfer, Action? closeCallback) =>
        SubScreenRequests.Enqueue(
            new UILootTransferRequest
            {
                mode = mode,
                lootToTransfer = lootToTransfer,
                closeCallback = closeCallback,
            }
        );

    public static void ShowMysteryChestPopup(MysteryChestInst mysteryChest, Action? onComplete) =>
        SubScreenRequests.Enqueue(new UIShowMysteryChestPopupRequest { mysteryChest = mysteryChest, onComplete = onComplete });

    /// <summary>Requests the merchant's stock from the server, then opens the shop. Until then all input is blocked, and a run is paused.</summary>
    /// <param name="transition">Covers the screen meanwhile, with a transition that starts at the finger.</param>
    /// <param name="callback">Always called, so that the merchant can be tapped again.</param>
    public static void ShowMerchant(int defId, bool transition, Action? callback = null)
    {
        var pause = Game.focus == GameFocus.AdventureMode ? Game.Pause(nameof(ShowMerchant)) : null;
        var clicks = UIPointer.Block(nameof(ShowMerchant));
        ServerManager.SendRequest(
            new OpenMerchantRequest
            {
                function = "MerchantService.OpenMerchantRequest",
                merchantId = defId,
                playerLevel = PlayerManager.PlayerLevel,
            },
            reply => Answered(ServerManager.GetResponseOfType<SyncMerchantResponse>(reply, out var stock) ? stock : new()),
            _ => Answered(new())
        );

        void Answered(SyncMerchantResponse stock)
        {
            if (stock.success)
                Game.StartCR(OpenMerchantCR(stock, transition, LetGo));
            else
            {
                LetGo();
                Tell("ui_request_failed_title", "ui_request_failed_body");
            }
            callback?.Invoke();
        }

        void LetGo()
        {
            pause?.Dispose();
            clicks.Dispose();
        }
    }

    static IEnumerator OpenMerchantCR(SyncMerchantResponse stock, bool transition, Action done)
    {
        ScreenShop.SetContent(MerchantContent.Of(stock));
        if (transition)
            CmpTransition.Spawn(0, new Vector3(MousePosWorld, 0), () => ShowScreen(UISubType.ScreenShop), () => IsScreenActive(UISubType.ScreenShop));
        else
            ShowScreen(UISubType.ScreenShop);
        yield return null;
        yield return Wait.While(() => CmpTransition.IsActive);
        done();
    }

    // Dialogues, tips and long texts.

    public static void ShowDialogPopup(DialogueData dialogueData) => PopupRequests.Enqueue(new PopupDialogRequest { data = dialogueData });

    public static void ShowDialogPopup(Character character, params string[] messages) => Game.StartCR(ShowDialogPopupCR(character, messages));

    public static void ShowDialogChainPopup(Character character, string[] messages, Action? onFinish = null, DialogMood mood = DialogMood.Normal) =>
        PopupRequests.Enqueue(
            new PopupDialogChainRequest
            {
                character = character,
                messages = messages,
                onFinish = onFinish,
                mood = mood,
            }
        );

    /// <summary>Shows line after line in one window, and ends when the window closes; it may be closed early.</summary>
    /// <param name="messages">The lines, already in the player's language.</param>
    public static IEnumerator ShowDialogPopupCR(Character character, params string[] messages)
    {
        if (messages.Length == 0)
            yield break;
        var finished = false;
        ShowDialogChainPopup(character, messages, () => finished = true);
        yield return Wait.While(() => !finished && PopupDialog.IsOpenOrComing);
    }

    public static void ShowTipPopup(PopupTipContent content)
    {
        (content.subType, content.type) = (UISubType.PopupTip, UIType.Popup);
        PopupRequests.Enqueue(content);
    }

    /// <param name="returnTo">Requested again when the text has been closed.</param>
    public static void ShowTextReaderPopup(string title, string assetToRead, UIRequest? returnTo = null) =>
        PopupRequests.Enqueue(
            new UITextReaderRequest
            {
                title = title,
                textAssetName = assetToRead,
                returnTo = returnTo,
            }
        );
}
