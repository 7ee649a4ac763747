namespace Emberway;

/// <summary>Shows the ability of an inventory card.</summary>
public sealed class AbilityDetailsRequest() : UIRequest(UISubType.PopupAbilityDetails, UIType.Popup)
{
    public CmpInventoryItem? item;

    /// <summary>The list of the card, for the arrows.</summary>
    public CmpInventoryItem[] cards = [];
}
