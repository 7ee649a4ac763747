/*
 * Numbers the currencies; text keys contain these numbers, and Count must stay one past the last.
 */
namespace Emberway;

public enum CurrencyType
{
    None = -1,
    Gold = 0,
    Gem = 1,
    Energy = 2,
    Gift = 3,
    Seed = 4,
    Count = 5,
}
