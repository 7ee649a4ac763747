namespace Emberway;

/// <summary>After a raid with an event, the player can watch an advert for more of the event's currency.</summary>
public sealed partial class ScreenBattleOver
{
    OrvButton SpecialEventBonusButton_OrvButton = null!;
    UILabel SpecialEventBonusVal_UILabel = null!;
    UISprite SpecialEventBonusCurrencyIcon_UISprite = null!;

    bool showSpecialEventBonusButton;

    void PrepareBonus(GameStats stats)
    {
        showSpecialEventBonusButton = AfterRaid && SpecialEvent.Instance is { watchAddCurrency: >= 1 } && SpecialEventCompletion.Instance is not null;
        if (!showSpecialEventBonusButton)
            return;
        var running = SpecialEvent.Instance!;
        SpecialEventBonusCurrencyIcon_UISprite.Sprite = running.currency.GetIconName();
        SpecialEventBonusVal_UILabel.Text = $"+{running.watchAddCurrency:n0}";
    }

    void ClickedBonus()
    {
        if (!showSpecialEventBonusButton)
            return;
        if (!OrvADS.IsRewardedAdReady(OrvADS.DEFAULT_PLACEMENT))
        {
            OrvADS.LoadRewardedAd(OrvADS.DEFAULT_PLACEMENT);
            UI.ShowText(Game.TEXT("ui_ads_error_body"), SpecialEventBonusButton_OrvButton.Transform.Position, UILabelColorType.Red);
            return;
        }
        showSpecialEventBonusButton = false;
        OrvADS.ShowRewardedAd(GiveBonus, OrvADS.DEFAULT_PLACEMENT);
    }

    void GiveBonus(bool watched)
    {
        Game.JuicyShow(SpecialEventBonusButton_OrvButton.Transform, false);
        if (!watched || SpecialEvent.Instance is not { } running)
            return;
        OrvMetrics.specialEvent.watchedAdForCurrency.Add(1);
        Game.RewardPlayer(SpecialEventBonusCurrencyIcon_UISprite, RewardType.SpecialEventCurrency, running.watchAddCurrency, 0, false);
        PlayerManager.SavePlayerData(toCloud: false);
        TopInfo_SpecialEventCurrencyVal_UILabel.Text = Game.currentStats!.specialCurrencyEarned.ToCommaString();
        Game.JuiceCombo(TopInfo_SpecialEventCurrencyVal_UILabel, false);
    }
}
