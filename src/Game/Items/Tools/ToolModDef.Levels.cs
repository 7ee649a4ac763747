namespace Emberway;

/// <summary>How a modification grows with its tool's level. Counts grow by whole ones only.</summary>
public partial class ToolModDef
{
    /// <summary>Seconds until the next use, never less than one.</summary>
    public int GetCooldown(float decreasePercent) => Math.Max(1, (int)MathF.Floor(cooldown * (1 - decreasePercent / 100)));

    protected static int Count(int atFirst, float growth, int level) => atFirst + (int)(growth * (level - 1));

    protected static float Amount(float atFirst, float growth, int level) => atFirst + growth * (level - 1);
}
