/*
 * Names the promotion pictures; PopupGamePromo uses these names as sprite names.
 */
namespace Emberway;

public enum ePromoImage
{
    Promo_Vertical1 = 0,
    Promo_Vertical2 = 1,
    Promo_Vertical3 = 2,
}
