/*
 * Wraps the list of status effect definitions as one data file.
 */
namespace Emberway;

public class StatusEffectDataFile : BaseDataFile
{
    public StatusEffectDef[] statusEffectDefs = [];
}
