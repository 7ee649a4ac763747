namespace Emberway;

public class PlayerAchievementFile : BaseDataFile
{
    public PlayerAchievementDef[] defs = [];

    public override void ProcessDataForDefEditor() => Sort(defs, def => def.id);
}
