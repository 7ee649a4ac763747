namespace Emberway;

/// <summary>A piece of gear that a rush can give. A tap shows its details.</summary>
public sealed class CmpRushReward : OrvCmp
{
    const string cmpName = "CmpRushReward";

    UISprite ItemFrame_UISprite = null!;
    OrvButton ItemFrame_OrvButton = null!;
    UISprite ItemIcon_UISprite = null!;

    public static CmpRushReward Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpRushReward>(cmpName, parent)!;

    public void SetContent(RushRewardGear reward)
    {
        if (DefManager.GetGearDef(reward.gearDefId) is not { } gear)
            return;
        ItemFrame_UISprite.Sprite = Rarity.Basic.GetRarityFrameName();
        ItemIcon_UISprite.Sprite = gear.IconSpriteName;
        ItemIcon_UISprite.MakePixelPerfect();
        ItemFrame_OrvButton.clickCallback = () => UI.ShowGearDefDetailsPopup(gear.id);
    }

    public override void Destroy()
    {
        base.Destroy();
        ObjectPooling.Despawn(this, cmpName);
    }
}
