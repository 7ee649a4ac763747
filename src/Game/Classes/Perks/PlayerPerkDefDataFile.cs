/*
 * Holds the perk definitions and sorts them by id in the editor's processing step.
 */
namespace Emberway;

public class PlayerPerkDefDataFile : BaseDataFile
{
    public PlayerPerkDef[] perkDefs = [];
    public float perkProgAnimCD = 10;

    public override void ProcessDataForDefEditor() => Sort(perkDefs, def => def.id);
}
