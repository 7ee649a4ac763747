namespace Emberway;

/// <summary>The dungeon that the hero is currently in.</summary>
public sealed class Dungeon(DungeonDef def, DungeonInst? inst)
{
    public readonly DungeonDef def = def;
    public readonly DungeonInst? inst = inst;

    /// <summary>The seconds on the dungeon's clock.</summary>
    public float currentDungeonTime;

    /// <summary>The result is counted and saved.</summary>
    public bool settled;

    /// <summary>The hero stops or leaves.</summary>
    public bool ending;

    /// <summary>A dungeon doesn't change the hero's strength.</summary>
    public void SetPowerLevelStatusEffect(Player player) { }
}
