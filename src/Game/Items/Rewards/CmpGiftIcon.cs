namespace Emberway;

/// <summary>A gift with its frame: a daily gift, or one that comes with news.</summary>
public sealed class CmpGiftIcon : OrvCmp
{
    const string cmpName = "CmpGiftIcon";

    UISprite CmpGiftIcon_UISprite = null!;
    UISprite GiftIcon_UISprite = null!;
    OrvButton GiftIcon_OrvButton = null!;
    UILabel GiftAmount_UILabel = null!;
    UILabel DayLabel_UILabel = null!;
    Transform CollectedContainer_T = null!;

    public RewardDef def = new();

    public UISprite Icon => GiftIcon_UISprite;

    public static CmpGiftIcon Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpGiftIcon>(cmpName, parent)!;

    public void SetContent(RewardDef reward, bool collected) => Show(reward, "", collected, false);

    /// <param name="day">Counted from 1.</param>
    public void SetContent(RewardDef reward, int day, bool collected, bool isCurrent) =>
        Show(reward, Game.TEXT("ui_common_day").Replace("{DAY}", $"{day}"), collected, isCurrent);

    void Show(RewardDef reward, string day, bool collected, bool isCurrent)
    {
        def = reward;
        DayLabel_UILabel.Text = day;
        CmpGiftIcon_UISprite.Sprite =
            collected ? "frame_skill_max"
            : isCurrent ? "frame_skill_selected"
            : "frame_skill";
        reward.SetIcon(GiftIcon_UISprite);
        reward.SetQuantity(GiftAmount_UILabel);
        reward.SetInfoCallback(GiftIcon_OrvButton);
        CollectedContainer_T.SetActive(collected);
        GiftAmount_UILabel.Object.SetActive(!collected);
    }

    public void Celebrate() => Celebrate(GiftIcon_UISprite, def);

    /// <summary>Plays the animation only: the player already has the gift.</summary>
    public static void Celebrate(UISprite icon, RewardDef gift)
    {
        CmpTopInfo.Arrive(gift);
        UI.ShowFireworkLine(icon, 12, 0, false);
        icon.Sparkle(2, 5, 0.05f);
        var currency = gift.rewardType switch
        {
            RewardType.Gold => CurrencyType.Gold,
            RewardType.Gems => CurrencyType.Gem,
            RewardType.Energy => CurrencyType.Energy,
            _ => CurrencyType.None,
        };
        if (currency != CurrencyType.None)
            Game.ShowRewardBits(icon, gift.amount, currency);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
