namespace Emberway;

public partial class FishingDefsFile
{
    Dictionary<int, FishNookDef>? nooksById;
    Dictionary<int, FishNookDef>? nooksByAreaId;
    Dictionary<int, FishDef>? fishById;
    Dictionary<int, LureDef>? luresById;
    Dictionary<KeyItemTypes, RodUpgradeDef>? rodsByKeyItem;

    public FishNookDef? GetFishingNookDefById(int id) => (nooksById ??= nooks.FirstBy(nook => nook.id)).GetValueOrDefault(id);

    public FishNookDef? GetFishingNookDefByAreaId(int areaId) => (nooksByAreaId ??= nooks.FirstBy(nook => nook.areaId)).GetValueOrDefault(areaId);

    public FishDef? GetFishDefById(int id) => (fishById ??= fish.FirstBy(kind => kind.id)).GetValueOrDefault(id);

    public LureDef? GetLureDefById(int id) => (luresById ??= lures.FirstBy(lure => lure.id)).GetValueOrDefault(id);

    public RodUpgradeDef? GetRodUpgradeByKeyItem(KeyItemTypes keyItem) => (rodsByKeyItem ??= rodUpgrades.FirstBy(rod => rod.unlockKeyItem)).GetValueOrDefault(keyItem);

    public List<LureDef> GetAllLureDefs() => [.. lures];
}
