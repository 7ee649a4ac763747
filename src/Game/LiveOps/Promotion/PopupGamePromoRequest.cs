/*
 * Carries the promotion for PopupGamePromo, which logs an error without one.
 */
namespace Emberway;

/// <summary>Advertises another game.</summary>
public sealed class PopupGamePromoRequest() : UIRequest(UISubType.PopupGamePromo, UIType.Popup)
{
    public GamePromoDef? gamePromo;
}
