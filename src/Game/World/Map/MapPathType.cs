/*
 * Tells a node's outgoing links apart; GetLinkFromPath returns the first link that matches.
 */
namespace Emberway;

public enum MapPathType
{
    Straight = 0,
    Right = 1,
    Left = 2,
}
