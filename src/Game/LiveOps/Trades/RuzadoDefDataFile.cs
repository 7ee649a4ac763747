/*
 * Holds the trade and node definitions, the ids of the available ones and a refresh interval.
 */
namespace Emberway;

public partial class RuzadoDefDataFile : BaseDataFile
{
    public int refreshIntervalMinutes;
    public List<RuzadoTradeDef> tradeDefs = [];
    public List<int> availableTradeDefIds = [];
    public List<RuzadoNodeDef> nodeDefs = [];
    public List<int> availableNodeDefIds = [];
}
