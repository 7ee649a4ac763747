namespace Emberway;

/// <summary>The reason why no gear was generated.</summary>
public sealed class GearGenerationError
{
    public bool error;
    public GearType gearType;
    public Rarity rarity;
    public int level;

    public string GetMessage() => $"No gear instance was returned for the following params:\nGear Type: {gearType}\nLevel: {level}\nGear Rarity: {rarity}\n";
}
