namespace Emberway;

/// <summary>Why there was no gear to be had.</summary>
public sealed class GearGenerationError
{
    public bool error;
    public GearType gearType;
    public Rarity rarity;
    public int level;

    public string GetMessage() => $"No gear instance was returned for the following params:\nGear Type: {gearType}\nLevel: {level}\nGear Rarity: {rarity}\n";
}
