/*
 * Loads the world's tables on first read through LazyLoadDef, and lets the adventure map be
 * replaced by the caller.
 */
namespace Emberway;

/// <summary>The tables of the level and of what is on the road.</summary>
public sealed partial class GameDef
{
    BreakableDefs? _breakableDefs;
    PickupDefs? _pickupDefs;
    ObstacleDefs? _obstacleDefs;
    SessionSecretDefs? _sessionSecretDefs;
    MapNodesDef? _adventureMap;
    WorldMapDef? _worldMap;

    public BreakableDefs breakableDefs => LazyLoadDef(ref _breakableDefs, "BreakableDefs");

    public PickupDefs pickupDefs => LazyLoadDef(ref _pickupDefs, "PickupDefs");

    public ObstacleDefs obstacleDefs => LazyLoadDef(ref _obstacleDefs, "ObstacleDefs");

    public SessionSecretDefs sessionSecretDefs => LazyLoadDef(ref _sessionSecretDefs, "SessionSecretDefs");

    public MapNodesDef AdventureMap
    {
        get => LazyLoadDef(ref _adventureMap, "MapNodesDef");
        // Later reads return this map instead of the asset's; set before the first read, it keeps
        // the asset from being loaded.
        set => _adventureMap = value;
    }

    public WorldMapDef WorldMap => LazyLoadDef(ref _worldMap, "WorldMapDef");
}
