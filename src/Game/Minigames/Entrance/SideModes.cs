namespace Emberway;

/// <summary>
/// Enters and leaves the side modes: through a door at an outpost, or directly from the hub. The hero returns the way they came: to the door, or to
/// the hub.
/// </summary>
public static class SideModes
{
    const float VictoryTime = 3;

    /// <summary>Starts a side mode from a page of the hub, with the area's own waves and difficulty.</summary>
    public static void Launch(MapAreaDef area, StartGameType type, StartGameEntryPoint from, int transition = 1)
    {
        UI.activeSubscreen.OrNone()?.Close();
        Game.InitiateGameLaunchSequence(new StartGameParams(type, area, area.side.Difficulty, area.side, null, from), transition);
    }

    /// <summary>Only dungeons that the player has found can be started. Returns false when nothing was started.</summary>
    public static bool LaunchDungeon(DungeonId id)
    {
        var launched = false;
        if (Map.CurrentMap?.GetMapArea((int)id) is { } area)
            PlayerManager.StartDungeon(id, false, found =>
            {
                if (launched = found)
                    Launch(area, StartGameType.Dungeon, StartGameEntryPoint.DungeonScreen);
            });
        return launched;
    }

    public static void EnterDungeon(DungeonId id)
    {
        if (DefManager.GetDungeonDef(id) is null || Map.CurrentMap?.GetMapArea((int)id) is not { } area)
            return;
        PlayerManager.DiscoverDungeon(id, found =>
        {
            if (found)
                Leave(area, () => Game.EnterCurrentDungeon(id));
        });
    }

    public static void EnterMinigame(int id)
    {
        if (DefManager.GetMiniGameDef(id) is not { } def || Map.CurrentMap?.GetMapArea(def.areaId) is not { } area)
            return;
        PlayerManager.DiscoverMinigame(id, found =>
        {
            if (!found)
                return;
            Game.currentStats!.currentMiniGameDef = def;
            // Poison from the road could still kill the hero before the game begins, and a dead hero can't leave.
            Leave(area, Game.player.RemoveAllNegativeStatusEffects);
        });
    }

    public static void EnterNook(int id)
    {
        if (DefManager.GetFishingNookDefById(id) is not { } nook || Map.CurrentMap?.GetMapNode(nook.nookNodeId) is not { } node)
            return;
        Game.nodeToWarpBackTo = Map.CurrentMap.GetMapNode(nook.exitNodeId) ?? NodeOfHero;
        Journey.Begin(() => Game.WarpToNode(node, continueWalking: true, pCanUseInput: true, resetPlayer: false));
    }

    /// <summary>Returns to where the hero left the road. When there is no such place, the first area is started.</summary>
    public static void ReturnToRoad()
    {
        var map = Map.CurrentMap!;
        var node = Game.nodeToWarpBackTo ?? map.GetFirstNodeOfArea(map.GetMapArea(map.startingAreaId)!)!;
        Journey.Begin(() =>
        {
            Game.WarpToNode(node, continueWalking: true, pCanUseInput: true, resetPlayer: false);
            Game.nodeToWarpBackTo = null;
        });
    }

    /// <summary>Ends a run that has reached its goal, and returns to the hub.</summary>
    public static void GoHome()
    {
        ScreenGame.innerScreenToDefaultTo = InnerScreenType.InnerScreenBattle;
        Audio.PlaySound(SoundFXType.BattleGameOver);
        End(BattleSessionEndType.Quit, UISubType.ScreenGame, false);
    }

    /// <summary>
    /// After a defeat the results are shown. After a victory, a run from the hub ends with a celebration, and a hero who came through a door returns
    /// to it.
    /// </summary>
    public static void LeaveDungeon()
    {
        if (Game.state == GameState.Quitting)
            return;
        var player = Game.player;
        if (!player.IsAlive())
        {
            End(BattleSessionEndType.Death, UISubType.None, true);
            return;
        }
        if (Game.currentStartGameParams?.entryPoint == StartGameEntryPoint.DungeonScreen)
        {
            Game.StartRunCR(player.DungeonVictoryCR());
            ScreenHUD.instance.OrNone()?.SetCircleColor(Color.White);
            Game.DelayedInRun(() => End(BattleSessionEndType.DungeonComplete, UISubType.ScreenDungeonComplete, false), VictoryTime);
            return;
        }
        player.PlayAnimation("cheer");
        Game.DelayedInRun(ReturnToRoad, VictoryTime / 2);
    }

    /// <summary>Closes the screen around the hero and ends the run.</summary>
    public static void End(BattleSessionEndType type, UISubType screen, bool showEmber)
    {
        if (ScreenHUD.instance.OrNone() is { } hud)
            Game.StartCR(hud.CircleWipeHalfCR(() => Game.EndGame(type, forced: false, screen, instant: false), showEmber));
    }

    static MapNodeDef? NodeOfHero => Game.player.OrNone()?.onSection.OrNone()?.currentNode is { } placed ? Map.CurrentMap?.GetMapNode(placed.id) : null;

    static void Leave(MapAreaDef area, Action? arrived)
    {
        Game.nodeToWarpBackTo = NodeOfHero;
        Journey.Begin(() =>
        {
            Game.WarpToArea(area);
            arrived?.Invoke();
        });
    }
}
