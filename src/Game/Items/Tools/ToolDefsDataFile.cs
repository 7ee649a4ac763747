/*
 * Holds the tool definitions, one array of modifications per tool type, and the level cap that
 * ToolInst.CanUpgrade checks. ProcessDataForDefEditor puts the tools in id order and leaves the
 * modifications as they are.
 */
namespace Emberway;

public class ToolDefsDataFile : BaseDataFile
{
    public int maxToolLevel = 99;
    public ToolDef[] toolDefs = [];
    public BoomerangModDef[] boomerangMods = [];
    public MagicBowModDef[] magicBowMods = [];
    public ArcaneSpellbookModDef[] arcaneSpellbookMods = [];
    public AncientUrnModDef[] ancientUrnMods = [];
    public MegaHammerModDef[] megaHammerMods = [];

    public override void ProcessDataForDefEditor() => Sort(toolDefs, def => def.id);
}
