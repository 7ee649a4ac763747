/*
 * Holds the dungeon definitions, finds them by id and prices early entry.
 */
namespace Emberway;

public class DungeonDefsFile : BaseDataFile
{
    public float gemCostPerSecond = 1;
    public DungeonDef[] dungeonDefs = [];

    Dictionary<DungeonId, DungeonDef>? defDic;

    /// <summary>The price in gems for entering before the next free play; at least 1.</summary>
    public int GemCost
    {
        get
        {
            var secondsLeft = (PlatformManager.saveData?.playerData.dungeonData.freePlayTimestampUnix ?? 0) - ServerManager.CurrentUnixTime;
            // 90 seconds at 0.5 gems each cost 45; once the time has passed the product is
            // negative and Max makes it 1.
            return Math.Max(1, (int)MathF.Ceiling(gemCostPerSecond * secondsLeft));
        }
    }

    /// <summary>
    /// The dictionary is built at the first lookup and kept, so later changes to dungeonDefs don't
    /// show.
    /// </summary>
    public DungeonDef? GetDefById(DungeonId id) => (defDic ??= dungeonDefs.FirstBy(dungeon => dungeon.dungeonId)).GetValueOrDefault(id);

    public override void ProcessDataForDefEditor() => Sort(dungeonDefs, def => (int)def.dungeonId);
}
