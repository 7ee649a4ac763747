namespace Emberway;

/// <summary>A reward in a bonus chest.</summary>
public sealed class CmpMysteryChestReward : OrvCmp
{
    const string CMP_NAME = "CmpMysteryChestReward";

    UISprite Icon_UISprite = null!;
    OrvButton Icon_OrvButton = null!;
    UILabel ItemCountLabel_UILabel = null!;
    UILabel CurrencyAmountLabel_UILabel = null!;
    UISprite Frame_UISprite = null!;
    UISprite CurrencyIcon_UISprite = null!;

    RewardDef reward = null!;

    public static CmpMysteryChestReward Spawn(Transform parent)
    {
        var made = UIComponents.ObjFromTemplate<CmpMysteryChestReward>(CMP_NAME, parent)!;
        made.Icon_OrvButton.clickCallback = () => made.reward.ShowDetailsPopup();
        return made;
    }

    public void SetContent(RewardDef shown)
    {
        reward = shown;
        Frame_UISprite.Sprite = shown.FrameSpriteName;
        shown.SetIcon(Icon_UISprite);
        shown.SetSmallIcon(CurrencyIcon_UISprite);
        ItemCountLabel_UILabel.Text = shown is { rewardType: RewardType.Item, amount: > 0 } ? $"{shown.amount}" : "";
        // The icon names the reward; there is no room for a word.
        CurrencyAmountLabel_UILabel.Text = shown.rewardType is RewardType.Gems or RewardType.Gold or RewardType.XP ? shown.amount.ToCommaString() : "";
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
