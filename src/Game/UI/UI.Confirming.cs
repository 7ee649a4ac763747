namespace Emberway;

/// <summary>Questions, and what the player is told when he can't have something.</summary>
public static partial class UI
{
    /// <summary>While the shop is closed nobody is asked whether he wants to see it.</summary>
    static bool HasShop => InnerScreenShop.instance.Exists();

    public static void ShowConfirmation(ConfirmRequest request) => PopupRequests.Enqueue(request);

    /// <summary>One is asked for, open, or on its way in or out.</summary>
    public static bool IsBusyWithPopups() => PopupRequests.Count > 0 || IsShowingPopup() || TransitionInProgress();

    /// <param name="canRedirect">He is asked whether he wants to see the shop.</param>
    public static void ShowNotEnoughGems(bool canRedirect, Action? redirectCallback = null, Action? onOkay = null)
    {
        if (canRedirect && HasShop)
            AskForShop("ui_common_not_enough_gems_title", "ui_common_not_enough_gems_redirect_body", redirectCallback, CurrencyType.None);
        else
            Tell("ui_common_insufficient_gems_title", "ui_common_insufficient_gems_body", onOkay);
    }

    /// <summary>False when the gold is missing; then the player is asked whether he wants to see the shop.</summary>
    public static bool CanCompleteGoldPurchase(int goldCost, Action? storeRedirectCallback = null)
    {
        if (PlayerManager.Gold >= goldCost)
            return true;
        if (HasShop)
            AskForShop("ui_not_enough_gold_popup_title", "ui_not_enough_gold_redirect_body", storeRedirectCallback, CurrencyType.Gold);
        else
            Tell("ui_not_enough_gold_popup_title", "ui_not_enough_gold_popup_body");
        return false;
    }

    /// <summary>Without a shop he is told that it comes back by itself.</summary>
    public static void ShowNotEnoughEnergyPopup(Action? storeRedirectCallback = null)
    {
        if (HasShop)
            AskForShop("ui_common_not_enough_energy", "ui_not_enough_energy_redirect_body", storeRedirectCallback, CurrencyType.Energy);
        else
            Tell("ui_common_not_enough_energy", "ui_tip_7");
    }

    /// <summary>Offers gems for the gold that is missing.</summary>
    /// <param name="fromUi">The view that asks.</param>
    public static void ShowNotEnoughGoldPopup(string fromUi, long totalCost, Action? retryPurchaseCallback = null, Action? notEnoughGemsCallback = null) =>
        PopupRequests.Enqueue(new UINotEnoughGoldPopupRequest
        {
            fromUi = fromUi,
            goldAmount = Math.Max(totalCost - PlayerManager.Gold, 0),
            retryPurchaseCallback = retryPurchaseCallback,
            notEnoughGemsCallback = notEnoughGemsCallback,
        });

    /// <param name="amount">How many pieces too many.</param>
    public static void ShowNotEnoughGearSpace(int amount) =>
        ShowConfirmation(new OkRequest { title = Game.TEXT("ui_gear_max_inv_title"), body = Game.TEXT("ui_gear_max_inv_body").Replace("{AMOUNT}", $"{amount}") });

    public static void ShowNotEnoughItemStackSpace() => Tell("ui_merchant_insufficient_item_stack_title", "ui_merchant_insufficient_item_stack_body");

    public static void ShowNotEnoughToolModStackSpace() => Tell("ui_merchant_insufficient_toolmod_stack_title", "ui_merchant_insufficient_toolmod_stack_body");

    public static void ShowAlreadyHaveKeyItem() => Tell("ui_merchant_keyitem_exists_title", "ui_merchant_keyitem_exists_body");

    public static void Tell(string titleToken, string bodyToken, Action? onOkay = null) =>
        ShowConfirmation(new OkRequest { title = Game.TEXT(titleToken), body = Game.TEXT(bodyToken), confirmCallBack = onOkay });

    static void AskForShop(string titleToken, string bodyToken, Action? redirectCallback, CurrencyType wanted) => ShowConfirmation(new ConfirmRequest
    {
        title = Game.TEXT(titleToken),
        body = Game.TEXT(bodyToken),
        confirmCallBack = () =>
        {
            redirectCallback?.Invoke();
            OpenShopTab(wanted);
        },
    });

    /// <summary>The hub's shop, at the shelf with that currency. It has no body until there is a shop.</summary>
    static partial void OpenShopTab(CurrencyType wanted);
}
