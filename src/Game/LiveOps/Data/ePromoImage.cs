/*
 * Fixes the number of each promo image, so reordering members changes no value.
 */
namespace Emberway;

public enum ePromoImage
{
    Image0 = 0,
    Image1 = 1,
    Image2 = 2,
}
