namespace Emberway;

/// <summary>The dungeon that the hero is in.</summary>
public sealed class Dungeon(DungeonDef def, DungeonInst? inst)
{
    public readonly DungeonDef def = def;
    public readonly DungeonInst? inst = inst;

    /// <summary>Seconds on its clock.</summary>
    public float currentDungeonTime;

    /// <summary>It is decided: the hero comes to a halt, or leaves.</summary>
    public bool ending;

    /// <summary>A dungeon doesn't change the hero's strength.</summary>
    public void SetPowerLevelStatusEffect(Player player) { }
}
