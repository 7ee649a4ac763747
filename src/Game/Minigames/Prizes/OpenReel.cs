namespace Emberway;

/// <summary>A reel that still turns, with the prize that was drawn for it.</summary>
public sealed class OpenReel
{
    public RewardDef prize = new();
    public bool wantsAdvert;
}
