/*
 * Holds the defined blessings and sorts them by id for the editor.
 */
namespace Emberway;

public class BlessingDataFile : BaseDataFile
{
    public BlessingDef[] blessings = [];

    public override void ProcessDataForDefEditor() => Sort(blessings, def => def.id);
}
