/*
 * Indexes trades and nodes by id. Initialize must run after the lists are filled, because the
 * lookups return null before that.
 */
namespace Emberway;

public partial class RuzadoDefDataFile
{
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
