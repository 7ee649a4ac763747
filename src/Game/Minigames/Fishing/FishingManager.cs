namespace Emberway;

/// <summary>The fishing that is going on.</summary>
public static class FishingManager
{
    public static AnglerData anglerData = new();

    public static void Tick(float dt) { }

    [StaticReset]
    internal static void ResetStatics() => anglerData = new();
}
