namespace Emberway;

/// <summary>How often the player can still make a trade.</summary>
public sealed class RuzadoTradeInst
{
    public int defId;
    public int remaining;
}
