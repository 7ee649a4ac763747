/*
 * Finds a rush by id in a dictionary built at the first call.
 */
namespace Emberway;

public partial class RushDefsFile
{
    Dictionary<RushId, RushDef>? defDic;

    public RushDef? GetDefById(RushId id) => (defDic ??= rushDefs.FirstBy(rush => rush.rushId)).GetValueOrDefault(id);
}
