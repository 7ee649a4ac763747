namespace Emberway;

public class ToolModDef
{
    public const int ARCANE_STORM_DEF_ID = 11;
    public int id;
    public bool isDefaultMod;
    public int cooldown;
    public int cost;
    public bool costsGems;
    public string battleToolIcon = "";
    public BattleToolType forToolType;
    public int unlockLevel;

    // The values of a modification by its tool's level. Counts are rounded down.

    /// <summary>Seconds until the next use; at least 1.</summary>
    public int GetCooldown(float decreasePercent) => Math.Max(1, (int)MathF.Floor(cooldown * (1 - decreasePercent / 100)));

    protected static int Count(int atFirst, float growth, int level) => atFirst + (int)(growth * (level - 1));

    protected static float Amount(float atFirst, float growth, int level) => atFirst + growth * (level - 1);

    public string Name => Game.TEXT($"tool_mod_name_{id}");

    public string Desc => Game.TEXT($"tool_mod_desc_{id}").Replace("{LEVEL}", PlayerManager.GetToolLevel((int)forToolType).ToString());

    public string Icon => $"icon_tool_mod_{id}";
}
