/*
 * Keys the emberprint definitions; Normal is the single type.
 */
namespace Emberway;

public enum EmberprintType
{
    Normal = 0,
}
