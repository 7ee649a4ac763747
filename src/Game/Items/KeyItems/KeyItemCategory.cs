namespace Emberway;

public enum KeyItemCategory
{
    Uncategorized = 0,
    Wallet = 1,
    FishingRod = 2,
    InvExpansion = 3,
    COUNT = 4,
}
