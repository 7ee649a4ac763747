/*
 * NodeComponent carries one of these in its type field; the numbers are explicit, so reordering
 * the names leaves each value unchanged.
 */
namespace Emberway;

public enum NodeCmpType
{
    Breakable = 0,
    Spawner = 1,
    SplitPath = 2,
    Obstacle = 3,
    Pickup = 4,
    Switch = 5,
    Merchant = 6,
    Emberprint = 7,
    Prop = 8,
    Trunk = 9,
    SplitArea = 10,
    PlayerControl = 11,
    WarpPortal = 12,
    GameModeChoice = 13,
    FishingSpot = 14,
    Trigger = 15,
    Event = 16,
    CutScene = 17,
    Clickable = 18,
    TutorialAction = 19,
    ClickWarp = 20,
    Future1 = 21,
    Future2 = 22,
}
