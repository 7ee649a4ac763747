namespace Emberway;

public enum MinigameType
{
    Archery = 0,
    ChooseChest = 1,
    MinecartMadness = 2,
}
