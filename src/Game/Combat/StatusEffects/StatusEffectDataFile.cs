namespace Emberway;

public partial class StatusEffectDataFile : BaseDataFile
{
    public StatusEffectDef[] statusEffectDefs = [];
}
