namespace Emberway;

/// <summary>A gift from support: an item or an amount, or a command for the game.</summary>
public sealed class SupportGiftData
{
    public eSupportGiftType giftType;
    public int defId;
    public int amount;
}
