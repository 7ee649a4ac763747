using static Emberway.ThingLooks;

namespace Emberway;

/// <summary>
/// A piece of gear that a rush can give. Marked when the player already has it, or when the rush's level is still too low for it. A tap shows its details.
/// </summary>
public sealed class CmpRushReward : OrvCmp
{
    const string cmpName = "CmpRushReward";

    UISprite ItemFrame_UISprite = null!;
    OrvButton ItemFrame_OrvButton = null!;
    UISprite ItemIcon_UISprite = null!;
    Transform Fade_T = null!;
    Transform Checkmark_T = null!;
    Transform LockIcon_T = null!;
    UILabel LockLevelLabel_UILabel = null!;

    public static CmpRushReward Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpRushReward>(cmpName, parent)!;

    public void SetContent(RushDef rush, RushRewardGear reward)
    {
        if (DefManager.GetGearDef(reward.gearDefId) is not { } gear)
            return;
        ItemFrame_UISprite.Sprite = Rarity.Basic.GetRarityFrameName();
        ItemIcon_UISprite.Sprite = gear.IconSpriteName;
        ItemIcon_UISprite.MakePixelPerfect();
        var (owned, locked) = (PlayerManager.GetGearById(gear.id) is not null, !rush.IsHighEnoughFor(gear));
        Fade_T.SetActive(owned || locked);
        Checkmark_T.SetActive(owned);
        LockIcon_T.SetActive(locked && !owned);
        LockLevelLabel_UILabel.Text = locked && !owned ? LevelText(gear.requiredLevel) : "";
        ItemFrame_OrvButton.clickCallback = () => UI.ShowGearDefDetailsPopup(gear.id);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
