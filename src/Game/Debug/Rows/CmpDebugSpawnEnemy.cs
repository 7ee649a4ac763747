/*
 * Lists a monster as a button: Spawn fills the row and ties the tap to the definition, while
 * level, area and place are read when the tap comes.
 */
namespace Emberway;

/// <summary>A monster from the developer's screen: it comes in above the visible road, at the level that the slider names.</summary>
public sealed class CmpDebugSpawnEnemy : OrvCmp
{
    const string CMP_NAME = "CmpDebugSpawnEnemy";
    const float AbovePicture = 1;

    OrvButton CmpDebugSpawnEnemy_OrvButton = null!;
    UILabel CmpDebugSpawnEnemy_LBL_UILabel = null!;

    public static void Spawn(Transform parent, MonsterDef def)
    {
        if (UIComponents.ObjFromTemplate<CmpDebugSpawnEnemy>(CMP_NAME, parent) is not { } row)
            return;
        row.CmpDebugSpawnEnemy_LBL_UILabel.Text = $"{def.id} {def.Name}";
        row.CmpDebugSpawnEnemy_OrvButton.Subscribe(() => SpawnInMonster(def));
    }

    static void SpawnInMonster(MonsterDef def)
    {
        // Only a paused run with a current area takes a monster, since the area's id is passed on
        // with it.
        if (Game.state != GameState.Paused || Game.player.currentArea is not { } area)
            return;
        // The place follows the camera at the moment of the tap: with the upper edge at 5, the
        // monster starts at 6.
        var place = CameraController.worldBounds.TopCenter();
        Game.SpawnEnemy(
            def,
            new Vector3(place.X, place.Y + AbovePicture, 0),
            ScreenDebug.enemySpawnLevel,
            area.id,
            alternateStateDef: null,
            useActiveMonsterList: true,
            disableRewards: false,
            alternatePalette: -1
        );
    }
}
