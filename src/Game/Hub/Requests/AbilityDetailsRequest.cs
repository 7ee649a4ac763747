namespace Emberway;

/// <summary>An ability, by its card.</summary>
public sealed class AbilityDetailsRequest() : UIRequest(UISubType.PopupAbilityDetails, UIType.Popup)
{
    public CmpInventoryItem? item;

    /// <summary>The list it stands in, to turn to its neighbours.</summary>
    public CmpInventoryItem[] cards = [];
}
