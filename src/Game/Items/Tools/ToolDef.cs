/*
 * Describes one kind of tool: its modifications, sounds, upgrade costs and upgrade data. Texts,
 * icon name and tool type are all derived from the id, and MakeNew turns the definition into an
 * instance a player can own.
 */
namespace Emberway;

public class ToolDef
{
    public int id;
    public bool disabled;
    public int[] modificationDefIds = [];
    public List<DelayedSoundFX> useSounds = [];
    public int goldUpgradeBaseCost;
    public int goldUpgradeGrowthCost;
    public UpgradeDef upgradeData = new();
    public string onUseAnimation = "tool_";

    public void Initialize() => upgradeData.Init();

    public const int BOOMERANG_ID = (int)BattleToolType.Boomerang;

    public string LocalizedName => Game.TEXT($"tool_name_{id}");

    public string LocalizedDescription => Game.TEXT($"tool_desc_{id}");

    public string LocalizedUpgradeDescription => Game.TEXT($"tool_upgrade_desc_{id}");

    public string Icon => $"tool_icon_{id}";

    /// <summary>
    /// The id doubles as the enum value, so the two numberings must stay in step.
    /// </summary>
    public BattleToolType ToolType => (BattleToolType)id;

    /// <summary>
    /// The order of the array matters, as its first entry is the default. An empty array throws
    /// here, and therefore in MakeNew too.
    /// </summary>
    public int DefaultModDefId => modificationDefIds[0];

    /// <summary>Creates the tool at level 1 with its default modification.</summary>
    public ToolInst MakeNew() =>
        new()
        {
            toolDefId = id,
            level = 1,
            equippedModDefId = DefaultModDefId,
        };
}
