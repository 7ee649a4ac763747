/*
 * Numbers the answers from 0, so they can be compared with the answer index; -1 means none.
 */
namespace Emberway;

public enum DialogChoice
{
    NoChoice = -1,
    One = 0,
    Two = 1,
    Three = 2,
}
