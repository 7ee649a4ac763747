namespace Emberway;

/// <summary>His tool.</summary>
public sealed partial class Player
{
    const float AnyCooldown = 999999;

    public BattleTool? battleTool;

    public void CreateBattleTool()
    {
        battleTool ??= new BattleTool();
        var tool = _classInst?.GetEquippedTool();
        battleTool.Init(this, tool, tool is null ? null : DefManager.GetToolModDef<ToolModDef>(tool.equippedModDefId));
    }

    public bool HasToolOnCooldown() => battleTool?.GetCooldownPercent() > 0;

    public void ResetToolCooldown() => battleTool?.ReduceCooldown(AnyCooldown);

    public void ReduceBattleCooldownsByPercentOfBaseCooldown(float fraction) => battleTool?.ReduceCooldownByPercent(fraction);
}
