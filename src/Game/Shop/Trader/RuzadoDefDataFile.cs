namespace Emberway;

public class RuzadoDefDataFile : BaseDataFile
{
    public int refreshIntervalMinutes;
    public List<RuzadoTradeDef> tradeDefs = [];
    public List<int> availableTradeDefIds = [];
    public List<RuzadoNodeDef> nodeDefs = [];
    public List<int> availableNodeDefIds = [];

    Dictionary<int, RuzadoTradeDef> tradesById = [];
    Dictionary<int, RuzadoNodeDef> nodesById = [];

    public void Initialize()
    {
        tradesById = tradeDefs.FirstBy(trade => trade.id);
        nodesById = nodeDefs.FirstBy(node => node.id);
    }

    public RuzadoTradeDef? GetTradeDef(int id) => tradesById.GetValueOrDefault(id);

    public RuzadoNodeDef? GetNodeDef(int id) => nodesById.GetValueOrDefault(id);
}
