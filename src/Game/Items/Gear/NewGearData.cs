namespace Emberway;

/// <summary>Whether the player has yet looked at a gear definition that a level unlocked.</summary>
public sealed class NewGearData
{
    public int gearDefId;
    public bool isNew;
}
