namespace Emberway;

/// <summary>One area of buttons, by what can be done with the chest now.</summary>
public sealed partial class PopupChestDetails
{
    Transform BuyContainer_T = null!;
    Transform LockedStateContainer_T = null!;
    Transform UnlockingStateContainer_T = null!;
    Transform UnlockedStateContainer_T = null!;
    Transform OpenImmediatelyStateContainer_T = null!;
    OrvButton BuyButton_OrvButton = null!;
    OrvButton UnlockButton_OrvButton = null!;
    OrvButton SpeedUpUnlockingButton_OrvButton = null!;
    OrvButton OpenButton_OrvButton = null!;
    OrvButton OpenImmediatelyButton_OrvButton = null!;
    UISprite BuyButtonIcon_UISprite = null!;
    UILabel BuyButtonLabel_UILabel = null!;
    UILabel UnlockButtonLabel_UILabel = null!;
    UILabel SpeedUpUnlockingButtonLabel_UILabel = null!;
    UILabel OpenImmediatelyButtonLabel_UILabel = null!;
    UILabel TimeRemaining_UILabel = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;

    ChestState previousState;

    void BindButtons()
    {
        BuyButton_OrvButton.Subscribe(Buy, SoundFXType.UiClickPositive);
        UnlockButton_OrvButton.Subscribe(UnlockClicked, SoundFXType.UiClickPositive);
        SpeedUpUnlockingButton_OrvButton.Subscribe(SpeedUpUnlocking, SoundFXType.UiClickPositive);
        OpenButton_OrvButton.Subscribe(() => Open(false), SoundFXType.UiClickPositive);
        OpenImmediatelyButton_OrvButton.Subscribe(OpenImmediatelyClicked, SoundFXType.UiClickPositive);
    }

    /// <summary>Nothing but the turning wheel, or nothing at all.</summary>
    public void ShowWaitingState(bool show)
    {
        foreach (var container in (Transform[])[BuyContainer_T, LockedStateContainer_T, UnlockingStateContainer_T, UnlockedStateContainer_T, OpenImmediatelyStateContainer_T])
            container.SetActive(false);
        if (show)
            UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        else
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
    }

    void ShowActions(ChestInst chest)
    {
        var offers = shown!.buyCallback is not null;
        var acts = !offers && shown.showButtons;
        ShowWaitingState(acts && chest.hasPendingRequest);
        UIComponents.HideSpinner(UnlockedIconOverlay_OrvUIAnim);
        previousState = chest.CurrentState;
        if (offers)
            ShowOffer();
        else if (acts && !chest.hasPendingRequest)
            ShowState(chest);
    }

    void ShowOffer()
    {
        BuyContainer_T.SetActive(true);
        BuyButtonLabel_UILabel.Text = shown!.buyCost;
        BuyButtonIcon_UISprite.Sprite = shown.costType.GetIconName();
        BuyButtonIcon_UISprite.MakePixelPerfect();
    }

    void ShowState(ChestInst chest)
    {
        switch (chest.CurrentState)
        {
            case ChestState.Locked when PlayerManager.HasChestUnlocking():
                OpenImmediatelyStateContainer_T.SetActive(true);
                OpenImmediatelyButtonLabel_UILabel.Text = $"{chest.OpenImmediatelyGemCost}";
                break;
            case ChestState.Locked:
                LockedStateContainer_T.SetActive(true);
                UnlockButtonLabel_UILabel.Text = TimeSpan.FromSeconds(chest.UnlockTimeSeconds).ToCondensedHMSLeftString();
                break;
            case ChestState.Unlocking:
                UnlockingStateContainer_T.SetActive(true);
                CountDown(chest);
                break;
            case ChestState.Unlocked:
                UnlockedStateContainer_T.SetActive(true);
                if (chest.GetOverlayAnimation() is not UIAnimationType.NONE and var overlay)
                    UnlockedIconOverlay_OrvUIAnim.PlayAnimation(overlay);
                break;
        }
    }

    void CountDown(ChestInst chest)
    {
        TimeRemaining_UILabel.Text = Game.TEXT("ui_common_readyin").Replace("{TIME}", chest.GetCountdownTimeLeft());
        SpeedUpUnlockingButtonLabel_UILabel.Text = $"{chest.SpeedUpUnlockingGemCost}";
    }

    void TickState(ChestInst chest)
    {
        if (chest.CurrentState != previousState)
            Refresh();
        else if (previousState == ChestState.Unlocking && UnlockingStateContainer_T.Object.ActiveInTree)
            CountDown(chest);
    }

    void Buy()
    {
        if (!CanClick())
            return;
        shown!.buyCallback!();
        Close();
    }

    void UnlockClicked()
    {
        if (!CanClick() || shown?.chest is not { } chest || ChestInst.inUnlockingRequest || PlayerManager.HasChestUnlocking())
            return;
        ChestInst.inUnlockingRequest = true;
        Ask<UnlockChestResponse>(chest, new UnlockChestRequest { function = "ChestService.UnlockChest", chestId = chest.id }, () => ChestInst.inUnlockingRequest = false, reply =>
        {
            if (reply.success)
                chest.openedAfterUnixTime = reply.openedAfterUnixTimestamp;
        });
    }

    void SpeedUpUnlocking()
    {
        if (!CanClick() || shown?.chest is not { hasPendingRequest: false } chest || !HasGems(chest.SpeedUpUnlockingGemCost))
            return;
        Ask<SpeedUpUnlockingChestResponse>(chest, new SpeedUpUnlockingChestRequest { function = "ChestService.SpeedUpUnlocking", chestId = chest.id }, null, reply =>
        {
            if (!reply.success)
                return;
            if (reply.purchasedSpeedUp)
                Audio.PlaySound(SoundFXType.UiSpendGems);
            chest.openedAfterUnixTime = reply.openedAfterUnixTimestamp;
        });
    }

    void OpenImmediatelyClicked()
    {
        if (shown?.chest is { } chest && HasGems(chest.OpenImmediatelyGemCost))
            Open(true);
    }

    void Open(bool purchased)
    {
        if (!CanClick() || shown?.chest is not { } chest || ChestInst.inOpeningRequest)
            return;
        ChestInst.inOpeningRequest = true;
        Ask<OpenChestResponse>(chest, new OpenChestRequest { function = "ChestService.OpenChest", chestId = chest.id, purchasedOpen = purchased }, () => ChestInst.inOpeningRequest = false, reply =>
        {
            if (!reply.success)
                return;
            PlayerManager.DeleteChestInstance(chest.id);
            Game.HandleRewards(reply.rewardData, chestOpenClip: ChestDef.GetChestOpenClip(chest.ChestDef));
            // What lay in it waits until this window has gone.
            if (shown?.chest == chest)
                Close();
        });
    }

    /// <summary>The question needs the place of this window.</summary>
    bool HasGems(int price)
    {
        if (PlayerManager.Gems >= price)
            return true;
        Close();
        UI.ShowNotEnoughGems(true);
        return false;
    }

    /// <summary>Whatever is answered, or nothing, the chest can be touched again afterwards.</summary>
    void Ask<T>(ChestInst chest, AuthenticatedServerRequest request, Action? always, Action<T> answered) where T : BaseServerResponse, new()
    {
        chest.hasPendingRequest = true;
        ShowWaitingState(true);
        ServerManager.SendRequest(request, reply =>
        {
            Release();
            ServerManager.GetResponseOfType(reply, out T answer);
            answered(answer);
            CmpInventoryItem.Changed(true);
            if (shown?.chest == chest)
                Refresh();
        }, _ =>
        {
            Release();
            if (shown?.chest == chest)
                Refresh();
        });

        void Release()
        {
            chest.hasPendingRequest = false;
            always?.Invoke();
        }
    }
}
