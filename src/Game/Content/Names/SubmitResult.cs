/*
 * Outcomes of InputFilter.SubmitInput, which tests validity first, then reserved words, then
 * blocked words.
 */
namespace Emberway;

public enum SubmitResult
{
    InvalidInput = 0,
    ContainsDirty = 1,
    ContainsReserved = 2,
    Success = 3,
}
