namespace Emberway;

/// <summary>Something from the people who answer letters: a thing, or a request to the game itself.</summary>
public sealed class SupportGiftData
{
    public eSupportGiftType giftType;
    public int defId;
    public int amount;
}
