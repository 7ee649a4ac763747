namespace Emberway;

/// <summary>A reward on a reel.</summary>
public sealed class CmpSlotReward : OrvCmp
{
    const string CMP_NAME = "CmpSlotReward";

    UISprite Icon_UISprite = null!;
    UISprite CurrencyIcon_UISprite = null!;
    Transform SelectedFrame_T = null!;
    Transform NormalFrame_T = null!;
    UILabel QuantityLabel_UILabel = null!;

    public RewardDef rewardDef = new();

    public static CmpSlotReward Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpSlotReward>(CMP_NAME, parent)!;

    public void SetContent(RewardDef rewardDef, bool showAmount)
    {
        this.rewardDef = rewardDef;
        rewardDef.SetIcon(Icon_UISprite);
        rewardDef.SetSmallIcon(CurrencyIcon_UISprite);
        QuantityLabel_UILabel.Text = rewardDef.amount.ToCommaString();
        foreach (var part in (Transform[])[QuantityLabel_UILabel.Transform, CurrencyIcon_UISprite.Transform, SelectedFrame_T])
            part.SetActive(showAmount);
        NormalFrame_T.SetActive(!showAmount);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
