/*
 * Offers three choices of letter order; Forward is the default value.
 */
namespace Emberway.Engine;

public enum UILetterOrder
{
    Forward,
    Reverse,
    Random,
}
