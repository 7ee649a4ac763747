namespace Emberway;

public sealed partial class Game
{
    /// <summary>When the hero has one and can use it now.</summary>
    static void UseBattleTool()
    {
        if (player.CantUseTool() || player.battleTool is not { toolInst: not null } tool)
            return;
        tool.Use();
        if (currentStats is { } run)
            run.sessionStats.toolUseCount++;
    }
}
