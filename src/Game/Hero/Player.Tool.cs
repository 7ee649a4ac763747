namespace Emberway;

/// <summary>His tool.</summary>
public sealed partial class Player
{
    const float AnyCooldown = 999999;

    public BattleTool? battleTool;

    public void CreateBattleTool()
    {
        battleTool ??= new BattleTool();
        battleTool.Init(this, _classInst?.GetEquippedTool());
    }

    public bool HasToolOnCooldown() => battleTool?.GetCooldownPercent() > 0;

    public void ResetToolCooldown() => battleTool?.ReduceCooldown(AnyCooldown);

    public void ReduceBattleCooldownsByPercentOfBaseCooldown(float fraction) => battleTool?.ReduceCooldownByPercent(fraction);
}
