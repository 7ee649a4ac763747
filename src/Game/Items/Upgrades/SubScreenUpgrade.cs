/*
 * Sells level upgrades for the tool or ability in an UpgradeSubScreenRequest. SetContent stores
 * the request and Init resets the screen; RefreshStatus then reads the level, price and
 * requirements into fields that the buttons rely on. Buy checks those fields and leads to
 * SendRequest, whose reply reaches Answered. On success LevelUpSequence animates the bars, raises
 * the level through the request and refreshes. The inRequest and inAnimation flags keep a second
 * purchase from starting meanwhile.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Upgrades one item level by level, and shows the price and the effect of the next level.</summary>
public sealed class SubScreenUpgrade : UIWindow
{
    const float FadeTime = 0.3f;
    const float BarsFirst = 0.4f;

    readonly List<CmpUpgradeType> cmpUpgradeTypes = [];
    UpgradeSubScreenRequest? currentRequest;
    int currentLevel;
    int currentCost;
    CurrencyType currentCurrency;
    bool meetsLevelReq;
    bool meetsCurrencyReq;
    bool maxLevel;
    bool inRequest;
    bool inAnimation;

    OrvButton Close_OrvButton = null!;
    OrvButton Buy_OrvButton = null!;
    UIWidget BuyContainer_UIWidget = null!;
    UISprite BuyIcon_UISprite = null!;
    OrvLabel BuyVal_OrvLabel = null!;
    UILabel ThingName_UILabel = null!;
    OrvLabel ThingNextLevel_OrvLabel = null!;
    Transform UpgradeText_T = null!;
    Transform MaxLevel_T = null!;
    UISprite ThingIcon_UISprite = null!;
    UISprite ThingFlash_UISprite = null!;
    UIGrid UpgradesGrid_UIGrid = null!;
    OrvUIAnim WaitingSpinner_OrvUIAnim = null!;

    /// <summary>
    /// Too little gold still counts as met, because Buy then offers a way to cover the shortage.
    /// For any other currency the player must have enough.
    /// </summary>
    bool MeetsMinimumReq => meetsLevelReq && !maxLevel && (meetsCurrencyReq || currentCurrency == CurrencyType.Gold);

    protected override void OnMade()
    {
        transInPos = transOutPos = UIPosition.BottomCenter;
        Close_OrvButton.Subscribe(TryClose);
        Buy_OrvButton.Subscribe(Buy, SoundFXType.UiClickPositive);
    }

    public override void SetContent(UIRequest request)
    {
        // A request of another type leaves this null, and then RefreshStatus, Buy and SendRequest
        // do nothing.
        currentRequest = request as UpgradeSubScreenRequest;
        if (currentRequest is null)
            return;
        ThingName_UILabel.Text = currentRequest.name;
        ThingIcon_UISprite.Atlas = currentRequest.iconAtlas;
        ThingIcon_UISprite.Sprite = currentRequest.spriteName;
        ThingIcon_UISprite.MakePixelPerfect();
    }

    public override void Init()
    {
        base.Init();
        (inRequest, inAnimation) = (false, false);
        UIComponents.HideSpinner(WaitingSpinner_OrvUIAnim);
        (BuyContainer_UIWidget.Alpha, ThingFlash_UISprite.Alpha) = (1, 0);
        RefreshStatus(false);
    }

    /// <summary>
    /// Pass false to rebuild the value lines, and true after a purchase to keep them, since they
    /// are then showing their own upgrade animation.
    /// </summary>
    public void RefreshStatus(bool upgraded)
    {
        if (currentRequest is not { upgradeData: { } upgrade, GetCurrentLevel: { } getLevel })
            return;
        // Read through the request's delegate, so the screen has to be refreshed after the level
        // changes.
        currentLevel = getLevel();
        upgrade.GetCurrencyAndCost(currentLevel, out currentCurrency, out currentCost);
        meetsLevelReq = UpgradeDef.CanUpgrade(currentLevel);
        meetsCurrencyReq = upgrade.HasEnoughCurrency(currentLevel);
        maxLevel = currentLevel >= currentRequest.highestLevel;
        // At the highest level there is no next value to show, so the lines go even after a
        // purchase.
        if (maxLevel || !upgraded)
            UIComponents.CleanupOrvCmpList(cmpUpgradeTypes);
        if (!maxLevel && !upgraded)
            ListStats(upgrade);
        UpgradesGrid_UIGrid.Reposition();
        var kind = Game.TEXT(currentRequest.upgradeType == UpgradeType.Ability ? "ui_common_ability" : "ui_common_tool");
        ThingNextLevel_OrvLabel.label.Text = maxLevel
            ? Game.TEXT("ui_common_maxlevel_and_kind").Replace("{LEVEL}", Game.TEXT("ui_common_maxlevel")).Replace("{KIND}", kind)
            : LocalizationManager.LevelAndKind(currentLevel, kind);
        TweenRoutines.FlashNPopText(ThingNextLevel_OrvLabel);
        MaxLevel_T.SetActive(maxLevel);
        // The hint appears only when the level requirement is what blocks the upgrade, not at the
        // highest level.
        UpgradeText_T.SetActive(!meetsLevelReq && !maxLevel);
        BuyIcon_UISprite.Sprite = currentCurrency.GetIconName();
        BuyIcon_UISprite.MakePixelPerfect();
        BuyVal_OrvLabel.label.Text = currentCost.ToCommaString();
        // With too little gold the price stays white, because MeetsMinimumReq accepts that case;
        // with too few gems it turns red.
        BuyVal_OrvLabel.Color = MeetsMinimumReq ? UILabelColorType.White : UILabelColorType.Red;
        // A currency shortage doesn't hide the button, so a red price can be shown with a button
        // that Buy ignores.
        Buy_OrvButton.Object.SetActive(meetsLevelReq && !maxLevel);
    }

    void ListStats(UpgradeDef upgrade)
    {
        foreach (var line in upgrade.baseUpgradeDescs)
        {
            var bar = CmpUpgradeType.Spawn(UpgradesGrid_UIGrid.Transform);
            bar.SetContent(line, currentLevel);
            cmpUpgradeTypes.Add(bar);
        }
    }

    void Buy()
    {
        if (!CanClick() || currentRequest is null || inRequest || inAnimation || !MeetsMinimumReq)
            return;
        // With enough currency the request goes out at once. Otherwise only gold can be short
        // here, and the popup gets SendRequest as a callback to continue the purchase.
        if (meetsCurrencyReq)
            SendRequest();
        else
            UI.ShowNotEnoughGoldPopup("UpgradeToolOrAbility", currentCost, SendRequest, () => UI.ShowNotEnoughGems(true));
    }

    void SendRequest()
    {
        // Checked again because the gold popup can call this later than Buy's own checks.
        if (currentRequest is not { } asked || inRequest)
            return;
        // Set before sending, so neither a second click nor closing gets through until Answered
        // clears it.
        inRequest = true;
        UIComponents.ShowSpinner(WaitingSpinner_OrvUIAnim);
        // The price stays hidden during the request. Answered fades it back in on failure, and
        // LevelUpSequence does so on success.
        StartMotion(TweenRoutines.Fade(BuyContainer_UIWidget, 1, 0, FadeTime));
        // A reply that can't be read, one without success and a failed request all end in
        // Answered(false).
        ServerManager.SendRequest(
            new UpgradeRequest
            {
                function = "PlayerService.UpgradeRequest",
                upgradeType = asked.upgradeType,
                defId = asked.defId,
            },
            json => Answered(ServerManager.GetResponseOfType(json, out UpgradeResponse reply) && reply.success),
            _ => Answered(false)
        );
    }

    /// <summary>Called after the server's reply; the new level has been saved by then.</summary>
    void Answered(bool success)
    {
        // Cleared for both outcomes, since otherwise the screen could be neither closed nor used
        // again.
        inRequest = false;
        UIComponents.HideSpinner(WaitingSpinner_OrvUIAnim);
        if (success)
        {
            // Uses the currency of the purchase just made; the refresh in LevelUpSequence may
            // replace it with that of the next level.
            Audio.PlaySound(currentCurrency == CurrencyType.Gem ? SoundFXType.UiSpendGems : SoundFXType.UiSpendGold);
            StartMotion(LevelUpSequence());
            return;
        }
        StartMotion(TweenRoutines.Fade(BuyContainer_UIWidget, 0, 1, FadeTime));
        UI.Tell("ui_request_failed_title", "ui_request_failed_body");
    }

    IEnumerator LevelUpSequence()
    {
        inAnimation = true;
        // The field still holds the old level here, so going from 4 to 5 passes 5 to the bars.
        foreach (var bar in cmpUpgradeTypes)
            bar.Upgrade(currentLevel + 1);
        // Matches the bars' own delay of 0.4 seconds, so their new values and the new level text
        // appear at about the same time.
        yield return Wait.Seconds(BarsFirst);
        // Must come before RefreshStatus, which reads the level again and would otherwise show the
        // old level and price.
        currentRequest?.LevelUpCurrentThing?.Invoke();
        RefreshStatus(true);
        CmpUIAnim.ShowStarBurst(ThingFlash_UISprite.Transform.Position.Vec2());
        yield return TweenRoutines.Fade(ThingFlash_UISprite, 0, 1, FadeTime, UI.curves.flashCurve);
        // Not waited for, so buying is possible again while the price is still fading in.
        StartMotion(TweenRoutines.Fade(BuyContainer_UIWidget, 0, 1, FadeTime));
        inAnimation = false;
    }

    void TryClose()
    {
        // Ignored while a request is open, so the reply finds the screen still there.
        if (CanClick() && !inRequest)
            Leave();
    }

    protected override void Back()
    {
        if (!inRequest && !inAnimation)
            Leave();
    }

    /// <summary>
    /// Closes first and then opens the screen named in the request. With UISubType.None nothing is
    /// opened.
    /// </summary>
    void Leave()
    {
        Close();
        if (currentRequest is { returnTo: not UISubType.None } request)
            UI.ShowSubScreen(request.returnTo);
    }

    public override void Cleanup()
    {
        base.Cleanup();
        // Returns the lines to the pool, which also cancels their delayed refills through the use
        // counter.
        UIComponents.CleanupOrvCmpList(cmpUpgradeTypes);
    }
}
