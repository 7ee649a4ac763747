namespace Emberway;

/// <summary>Opens the window of a mystery chest.</summary>
public sealed class UIShowMysteryChestPopupRequest() : UIRequest(UISubType.SubScreenMysteryChestBonus, UIType.SubScreen)
{
    public MysteryChestInst? mysteryChest;
    public Action? onComplete;
}
