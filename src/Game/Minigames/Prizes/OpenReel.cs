namespace Emberway;

/// <summary>A reel that is still spinning, with the prize drawn for it.</summary>
public sealed class OpenReel
{
    public RewardDef prize = new();
    public bool wantsAdvert;
}
