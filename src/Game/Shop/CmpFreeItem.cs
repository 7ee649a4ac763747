namespace Emberway;

/// <summary>One of the four free items. The first one is free, each further one costs an advert; they are collected in order.</summary>
public sealed class CmpFreeItem : OrvCmp
{
    public const string CMP_NAME = "CmpFreeItem";

    OrvButton BgBacking_OrvButton = null!;
    UILabel CurrencyQuantity_UILabel = null!;
    UISprite CurrencyQuantityIcon_UISprite = null!;
    Transform CollectLabel_T = null!;
    Transform Label_T = null!;
    UISprite ButtonBg_UISprite = null!;
    UISprite AdIcon_UISprite = null!;
    Transform Button_T = null!;
    Transform CheckmarkContainer_T = null!;
    Twinkler Icon_Twinkler = null!;
    public UISprite Icon_UISprite = null!;

    /// <summary>True while an advert for one of the free items is running.</summary>
    public static bool watchingAd;

    RewardDef reward = new();
    int index;
    Action? onRewarded;

    public bool collected;
    public bool canCollect;

    public static CmpFreeItem Spawn(Transform parent)
    {
        var tile = UIComponents.ObjFromTemplate<CmpFreeItem>(CMP_NAME, parent)!;
        tile.BgBacking_OrvButton.Subscribe(tile.Clicked);
        return tile;
    }

    /// <param name="rewarded">Called when the item was collected, so that the next one becomes available.</param>
    public void SetContent(RewardDef offered, int place, Action? rewarded)
    {
        (reward, index, onRewarded) = (offered, place, rewarded);
        Refresh();
    }

    public void Refresh()
    {
        collected = PlayerManager.FreeItemsInst?.HasCollected(index) == true;
        canCollect = PlayerManager.FreeItemsInst?.CanCollect(index) == true;
        var shown = PlayerManager.AtPlayersLevel(reward);
        shown.SetIcon(Icon_UISprite);
        shown.SetSmallIcon(CurrencyQuantityIcon_UISprite);
        shown.SetQuantity(CurrencyQuantity_UILabel);
        CollectLabel_T.SetActive(index == 0);
        Label_T.SetActive(index > 0);
        AdIcon_UISprite.Object.SetActive(index > 0);
        var tint = canCollect ? Colors.WHITE : Colors.DISABLED_COLOR;
        Icon_UISprite.Color = ButtonBg_UISprite.Color = AdIcon_UISprite.Color = tint;
        foreach (var text in Button_T.Object.GetAllInChildren<UILabel>())
            text.Color = tint;
        Button_T.SetActive(!collected);
        CheckmarkContainer_T.SetActive(collected);
        Icon_Twinkler.Enabled = canCollect;
        CurrencyQuantity_UILabel.Object.SetActive(!collected);
        CurrencyQuantityIcon_UISprite.Object.SetActive(!collected && CurrencyQuantityIcon_UISprite.Sprite != "");
    }

    void Clicked()
    {
        if (watchingAd || !canCollect)
            return;
        if (index == 0)
        {
            GiveReward(MetricType.IAPFreeItem);
        }
        else if (OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
        {
            watchingAd = true;
            OrvADS.ShowRewardedAd(Watched, OrvADS.DEFAULT_PLACEMENT);
        }
        else
        {
            OrvADS.LoadRewardedAd(OrvADS.DEFAULT_PLACEMENT);
            UI.ShowText(Game.TEXT("ui_ads_error_body"), ButtonBg_UISprite.Transform.Position, UILabelColorType.Red);
        }
    }

    void Watched(bool success)
    {
        watchingAd = false;
        if (!success)
            return;
        PlayerManager.TrackRewardedAdWatch();
        OrvMetrics.ads.rewardedAdPanel.Add(1);
        if (Game.FIRST_SESSION)
            OrvMetrics.PlayerMetrics?.FS_rewardedAdPanel.Add(1);
        GiveReward(MetricType.IAPFreeItemAd);
    }

    void GiveReward(MetricType way)
    {
        if (PlayerManager.TakeFreeItem(index) is not { } given)
            return;
        MetricManager.Submit(way);
        if (given.rewardType is RewardType.Gold or RewardType.Gems or RewardType.Energy)
            Game.ShowRewardBits(
                Icon_UISprite,
                given.amount,
                given.rewardType switch
                {
                    RewardType.Gold => CurrencyType.Gold,
                    RewardType.Gems => CurrencyType.Gem,
                    _ => CurrencyType.Energy,
                }
            );
        onRewarded?.Invoke();
        UI.ShowFireworkLine(Icon_UISprite, 10, 0, true);
        Audio.PlaySound(SoundFXType.UISpinWheelReward);
    }

    public override void Destroy()
    {
        base.Destroy();
        onRewarded = null;
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    [StaticReset]
    internal static void ResetStatics() => watchingAd = false;
}
