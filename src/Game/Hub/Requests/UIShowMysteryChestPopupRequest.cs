namespace Emberway;

/// <summary>A mystery chest is opened.</summary>
public sealed class UIShowMysteryChestPopupRequest() : UIRequest(UISubType.SubScreenMysteryChestBonus, UIType.SubScreen)
{
    public MysteryChestInst? mysteryChest;
    public Action? onComplete;
}
