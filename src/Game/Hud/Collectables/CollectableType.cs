namespace Emberway;

public enum CollectableType
{
    Achievement = 0,
    ProgressChest = 1,
    MysteryChest = 2,
    COUNT = 3,
}
