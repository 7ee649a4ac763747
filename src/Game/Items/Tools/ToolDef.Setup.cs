/*
 * Initialize prepares the upgrade data's lookup by level through UpgradeDef.Init.
 */
namespace Emberway;

public partial class ToolDef
{
    public void Initialize() => upgradeData.Init();
}
