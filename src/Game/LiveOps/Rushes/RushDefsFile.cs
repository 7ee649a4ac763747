/*
 * Holds the rushes and the price per second of waiting that PlayerRushInstance.GemCost uses.
 */
namespace Emberway;

public class RushDefsFile : BaseDataFile
{
    public float gemCostPerSecond = 1;
    public int requiredRaidLevel = 10;
    public RushDef[] rushDefs = [];

    Dictionary<RushId, RushDef>? defDic;

    /// <summary>
    /// The dictionary is kept after the first call, so later changes to rushDefs don't reach it.
    /// </summary>
    public RushDef? GetDefById(RushId id) => (defDic ??= rushDefs.FirstBy(rush => rush.rushId)).GetValueOrDefault(id);

    public override void ProcessDataForDefEditor() => Sort(rushDefs, rush => (int)rush.rushId);
}
