namespace Emberway;

public enum LootTransferMode
{
    Battle = 0,
    Rewards = 1,
}
