/*
 * Holds the owned tools by toolDefId, one for each id. SetTools rebuilds the table from the
 * profile and sets disabled tools apart: the lookups don't find them, but each save writes both
 * groups back.
 */
namespace Emberway;

public static partial class PlayerManager
{
    static Dictionary<int, ToolInst> _toolInstances = [];
    static List<ToolInst> disabledTools = [];

    static void SetTools(ToolInst[] saved)
    {
        _toolInstances = [];
        disabledTools = [.. saved.Where(tool => DefManager.IsToolDisabled(tool.toolDefId))];
        foreach (var tool in saved.Except(disabledTools))
        {
            AddToolInstance(tool, false);
            tool.DropModAboveLevel();
        }
    }

    /// <summary>A tool that is owned already stays as it is, and is the one equipped.</summary>
    public static int AddToolInstance(ToolInst tool, bool tryToEquip)
    {
        tool.Initialize();
        _toolInstances.TryAdd(tool.toolDefId, tool);
        return tryToEquip ? TryEquipTool(tool) : -1;
    }

    /// <summary>
    /// Gives -1 without a tool or a current class; otherwise the class's TryEquip decides.
    /// </summary>
    public static int TryEquipTool(ToolInst? tool) => tool is null ? -1 : CurrentClassInst?.TryEquip(EquipSlotType.Tool, tool.toolDefId) ?? -1;

    public static bool HasToolInst(int defId) => _toolInstances.ContainsKey(defId);

    public static ToolInst? GetToolInst(int defId) => _toolInstances.GetValueOrDefault(defId);

    public static List<ToolInst> GetAllTools() => [.. _toolInstances.Values];

    /// <summary>
    /// The argument is looked up as a toolDefId; a tool that isn't owned counts as level 0.
    /// </summary>
    public static int GetToolLevel(int toolType) => GetToolInst(toolType)?.level ?? 0;
}
