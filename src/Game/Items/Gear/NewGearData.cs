namespace Emberway;

/// <summary>Whether the player has looked at a piece of gear since a level unlocked it.</summary>
public sealed class NewGearData
{
    public int gearDefId;
    public bool isNew;
}
