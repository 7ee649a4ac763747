namespace Emberway;

/// <summary>A reward's icon in the frame of its rarity. A tap shows its details.</summary>
public sealed class CmpRewardSlot : OrvCmp
{
    const string CMP_NAME = "CmpRewardSlot";

    UISprite CmpRewardSlot_UISprite = null!;
    OrvButton CmpRewardSlot_OrvButton = null!;
    UISprite icon_UISprite = null!;
    UILabel Count_LBL_UILabel = null!;
    UILabel Level_LBL_UILabel = null!;
    UISprite RarityIcon_UISprite = null!;

    public static CmpRewardSlot Spawn(Transform parent)
    {
        var slot = UIComponents.ObjFromTemplate<CmpRewardSlot>(CMP_NAME, parent)!;
        slot.Initialize();
        return slot;
    }

    void Initialize()
    {
        gameObject.SetActive(true);
        icon_UISprite.Sprite = "";
        Count_LBL_UILabel.Text = Level_LBL_UILabel.Text = "";
        RarityIcon_UISprite.Object.SetActive(false);
        CmpRewardSlot_OrvButton.clickCallback = null;
    }

    public void SetContent(RewardDef reward)
    {
        reward.SetIcon(icon_UISprite);
        CmpRewardSlot_UISprite.Sprite = reward.FrameSpriteName;
        CmpRewardSlot_OrvButton.clickCallback = reward.ShowDetailsPopup;
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, CMP_NAME);
    }
}
