namespace Emberway;

/// <summary>The effects of tiles on the actors that stand on them.</summary>
public sealed partial class MapSection
{
    /// <summary>The tiles at a position; the ceiling's tile is taken one unit further up.</summary>
    public void GetTilesFromWorldPos(
        Vector3 worldPos,
        out Tile? currentGroundTile,
        out Tile? currentObjectTile,
        out Tile? currentCeilingTile,
        out Tile? currentOverTile
    )
    {
        var local3 = floorTileMap!.Transform.InverseTransformPoint(worldPos);
        var local = new Vector2(local3.X, local3.Y);
        currentGroundTile = floorTileMap.TileAt(local);
        currentObjectTile = objectTileMap!.TileAt(local);
        currentOverTile = overTileMap!.TileAt(local);
        currentCeilingTile = ceilingTileMap.OrNone()?.TileAt(local + Vector2.UnitY);
    }

    /// <summary>The fraction of the top speed that the hero loses on a tile. The last matching parameter counts.</summary>
    public static float GetSpeedModifierFromTile(Tile? tile)
    {
        var modifier = 0f;
        foreach (var parameter in tile?.Parameters ?? [])
        {
            if (!parameter.IsFlag)
                continue;
            modifier = parameter.Name switch
            {
                GameDef.TILE_NAME_STAIR => Game.Def.StairSpeedModifier,
                GameDef.TILE_NAME_PATH => Game.Def.PathSpeedModifier,
                GameDef.TILE_NAME_WATER => Game.Def.WaterSpeedModifier,
                _ => modifier,
            };
        }
        return modifier;
    }

    /// <summary>Footsteps raise dust, unless the ground is liquid. A number on the tile selects the palette of the footsteps.</summary>
    public static void SetCurrentFootEffectFromTile(Tile? tile, Player player)
    {
        var trail = FootStepType.Dust;
        var variant = 0;
        foreach (var parameter in tile?.Parameters ?? [])
        {
            if (parameter.Number is not { } number)
                continue;
            variant = number;
            if (parameter.Name == GameDef.TILE_NAME_LIQUID)
                trail = FootStepType.Liquid;
        }
        player.SetTrailType(trail, variant);
    }

    /// <summary>Only the first parameter of a tile can cause a status effect.</summary>
    public static void GetStatusEffectFromTile(Tile? tile, Player player)
    {
        if (tile?.Parameters is not [{ Name: GameDef.TILE_NAME_STATUSEFFECT, Number: { } effect }, ..])
            return;
        player.AddStatusEffect(new StatusEffect((StatusEffectType)effect, tile, player.GetLevel()));
        player.currentStatusEffectTile = tile;
    }

    /// <summary>Sets the whole colour, including the alpha of a faded ceiling.</summary>
    public void SetTileMapColor(Color color)
    {
        foreach (var map in tileMaps)
            map.Color = color;
        TintScenery(color);
    }

    public void CleanupTilemaps()
    {
        foreach (var map in tileMaps)
        {
            if (map.Exists())
                map.Clear();
        }
    }
}
