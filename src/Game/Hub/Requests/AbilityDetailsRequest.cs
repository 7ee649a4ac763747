namespace Emberway;

/// <summary>An ability, by its card.</summary>
public sealed class AbilityDetailsRequest() : UIRequest(UISubType.PopupAbilityDetails, UIType.Popup)
{
    public CmpInventoryItem? item;
}
