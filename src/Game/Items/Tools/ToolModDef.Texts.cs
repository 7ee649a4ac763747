/*
 * Derives the modification's texts and icon name from its id. Desc puts the player's current level
 * of the matching tool in place of {LEVEL}, so it must be read again after an upgrade.
 */
namespace Emberway;

public partial class ToolModDef
{
    public string Name => Game.TEXT($"tool_mod_name_{id}");

    public string Desc => Game.TEXT($"tool_mod_desc_{id}").Replace("{LEVEL}", PlayerManager.GetToolLevel((int)forToolType).ToString());

    public string Icon => $"icon_tool_mod_{id}";
}
