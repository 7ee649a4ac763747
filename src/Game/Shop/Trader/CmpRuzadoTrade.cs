namespace Emberway;

/// <summary>An offer of the travelling trader: items in exchange for others.</summary>
public sealed class CmpRuzadoTrade : OrvCmp
{
    const string CMP_NAME = "CmpRuzadoTrade";

    OrvButton LeftSlotFrame_OrvButton = null!;
    OrvButton RightSlotFrame_OrvButton = null!;
    UISprite LeftSlotFrame_UISprite = null!;
    UISprite RightSlotFrame_UISprite = null!;
    UISprite LeftSlotImage_UISprite = null!;
    UISprite RightSlotImage_UISprite = null!;
    OrvLabel LeftSlotCount_OrvLabel = null!;
    UILabel RightSlotCount_UILabel = null!;
    OrvButton TradeButton_OrvButton = null!;
    UISprite TradeButton_UISprite = null!;
    OrvLabel TradeButtonCost_OrvLabel = null!;
    UISprite TradeButtonCurrencyIcon_UISprite = null!;
    Transform TradeButtonWord_T = null!;
    UILabel TradesLeft_UILabel = null!;
    OrvUIAnim Spinner_OrvUIAnim = null!;
    Transform SoldOutContainer_T = null!;

    /// <summary>True while a trade is running; there is only one at a time.</summary>
    public static bool makingRuzadoRequest;

    RuzadoTradeDef _tradeDef = null!;
    RuzadoTradeInst? _tradeInst;
    Action<RuzadoInstData>? _refreshCallback;

    bool SoldOut => _tradeInst is { remaining: < 1 };

    bool CanAfford => (_tradeDef.currencyType == CurrencyType.Gem ? PlayerManager.Gems : PlayerManager.Gold) >= _tradeDef.cost;

    bool HasEnoughItems => PlayerManager.HasItemCount(_tradeDef.itemId, _tradeDef.itemCount);

    public static CmpRuzadoTrade Spawn(Transform parent)
    {
        var row = UIComponents.ObjFromTemplate<CmpRuzadoTrade>(CMP_NAME, parent)!;
        row.TradeButton_OrvButton.Subscribe(row.TradeClicked);
        row.LeftSlotFrame_OrvButton.Subscribe(row.PreviewLeftSlot);
        row.RightSlotFrame_OrvButton.Subscribe(row.PreviewRightSlot);
        row.LeftSlotFrame_OrvButton.longPressCallback = row.PreviewLeftSlot;
        row.RightSlotFrame_OrvButton.longPressCallback = row.PreviewRightSlot;
        UIComponents.HideSpinner(row.Spinner_OrvUIAnim);
        return row;
    }

    public void SetContent(RuzadoTradeDef trade, Action<RuzadoInstData> refresh)
    {
        (_tradeDef, _refreshCallback) = (trade, refresh);
        _tradeInst = PlayerManager.ruzadoData?.GetTradeInst(trade.id);
        var wanted = DefManager.GetItemDef(trade.itemId)!;
        LeftSlotFrame_UISprite.Sprite = wanted.FrameSpriteName;
        LeftSlotImage_UISprite.Sprite = wanted.IconSpriteName;
        LeftSlotImage_UISprite.MakePixelPerfect();
        LeftSlotCount_OrvLabel.label.Text = Count(trade.itemCount);
        LeftSlotCount_OrvLabel.SetColorAndStroke(HasEnoughItems ? UILabelColorType.White : UILabelColorType.Red, UILabelStrokeType.Black);
        RightSlotFrame_UISprite.Sprite = trade.reward.FrameSpriteName;
        trade.reward.SetIcon(RightSlotImage_UISprite);
        RightSlotCount_UILabel.Text = Count(trade.reward.amount);
        ShowPrice();
        ShowRequest(false);
    }

    static string Count(int amount) => amount >= 2 ? $"x{amount}" : "";

    /// <summary>Most trades only cost items.</summary>
    void ShowPrice()
    {
        var costs = _tradeDef.cost > 0;
        TradeButtonWord_T.SetActive(!costs);
        TradeButtonCurrencyIcon_UISprite.Object.SetActive(costs);
        TradeButtonCurrencyIcon_UISprite.Sprite = _tradeDef.currencyType.GetIconName();
        UI.SetPriceLabel(TradeButtonCost_OrvLabel, costs ? $"{_tradeDef.cost}" : "", CanAfford);
        // Missing gold can be bought for gems, so only missing gems make the button red.
        var lacksGems = !CanAfford && _tradeDef.currencyType == CurrencyType.Gem;
        TradeButton_UISprite.Sprite = lacksGems ? "button_small_red" : "button_small_green";
        if (lacksGems)
            TradeButtonCost_OrvLabel.SetColorAndStroke(UILabelColorType.White, UILabelStrokeType.Red);
    }

    void ShowRequest(bool underWay)
    {
        SoldOutContainer_T.SetActive(SoldOut);
        TradeButton_OrvButton.Object.SetActive(!SoldOut && !underWay);
        TradesLeft_UILabel.Text =
            SoldOut || underWay || _tradeInst is null ? "" : Game.TEXT("ui_common_amount_left").Replace("{VALUE}", $"{_tradeInst.remaining}");
        if (underWay)
            UIComponents.ShowSpinner(Spinner_OrvUIAnim);
        else
            UIComponents.HideSpinner(Spinner_OrvUIAnim);
    }

    void PreviewLeftSlot() => UI.ShowItemDefDetailsPopup(_tradeDef.itemId);

    void PreviewRightSlot()
    {
        if (_tradeDef.reward.rewardType == RewardType.Item)
            UI.ShowItemDefDetailsPopup(_tradeDef.reward.defId);
        else
            _tradeDef.reward.ShowDetailsPopup();
    }

    void TradeClicked()
    {
        if (makingRuzadoRequest || !SubScreenRuzado.instance!.CanClick())
            return;
        if (SoldOut)
            Say("ui_ruzado_soldout");
        else if (!HasEnoughItems)
            Say("ui_ruzado_missing_items");
        else if (CanAfford)
            TradeRequest();
        else if (_tradeDef.currencyType == CurrencyType.Gem)
            Say("ui_ruzado_cantafford");
        else
            UI.ShowNotEnoughGoldPopup("RuzadoTrade", _tradeDef.cost, TradeClicked, () => UI.ShowNotEnoughGems(false));
    }

    void Say(string token) => UI.ShowText(Game.TEXT(token), transform.Position, UILabelColorType.Red);

    void TradeRequest()
    {
        makingRuzadoRequest = true;
        ShowRequest(true);
        ServerManager.SendRequest(
            new RuzadoTradeRequest
            {
                function = "RuzadoService.Trade",
                tradeId = PlayerManager.ruzadoData!.tradeId,
                tradeDefId = _tradeDef.id,
            },
            reply => Answered(ServerManager.GetResponseOfType<RuzadoTradeResponse>(reply, out var answer) ? answer : new()),
            _ => Answered(new())
        );
    }

    /// <summary>The items and the reward have already been exchanged.</summary>
    void Answered(RuzadoTradeResponse answer)
    {
        makingRuzadoRequest = false;
        if (answer.success)
        {
            PlayerManager.ruzadoData!.UpdateTradeFromServer(answer.trade);
            MetricManager.Submit(MetricType.NOT_USED_24, "TradeId", _tradeDef.id);
            CmpTopInfo.RefreshAll();
            SubScreenRuzado.instance!.Refresh();
            Game.HandleRewards(answer.reward);
        }
        else if (answer is { refreshed: true, ruzadoData: { } offers })
        {
            _refreshCallback?.Invoke(offers);
            UI.Tell("ui_ruzado_trades_refreshed_title", "ui_ruzado_trades_refreshed_message");
        }
        else
        {
            ShowRequest(false);
            UI.Tell("ui_request_failed_title", "ui_request_failed_body");
        }
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    [StaticReset]
    internal static void ResetStatics() => makingRuzadoRequest = false;
}
