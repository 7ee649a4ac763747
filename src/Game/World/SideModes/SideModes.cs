namespace Emberway;

/// <summary>
/// The ways off the road and back to it: through a door at an outpost, or straight from the hub. Each way in has a way out: who came by a door
/// comes back to that door, who came from the hub goes home.
/// </summary>
public static class SideModes
{
    const float VictoryTime = 3;

    /// <summary>From a page of the hub, with the area's own waves and difficulty.</summary>
    public static void Launch(MapAreaDef area, StartGameType type, StartGameEntryPoint from, int transition = 1)
    {
        UI.activeSubscreen.OrNone()?.Close();
        Game.InitiateGameLaunchSequence(new StartGameParams(type, area, area.side.Difficulty, area.side, null, from), transition);
    }

    /// <summary>Only one that the player has found. False when nothing begins.</summary>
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
            Leave(area, null);
        });
    }

    public static void EnterNook(int id)
    {
        if (DefManager.GetFishingNookDefById(id) is not { } nook || Map.CurrentMap?.GetMapNode(nook.nookNodeId) is not { } node)
            return;
        Game.nodeToWarpBackTo = Map.CurrentMap.GetMapNode(nook.exitNodeId) ?? NodeOfHero;
        Wipe(() => Game.WarpToNode(node, continueWalking: true, pCanUseInput: true, resetPlayer: false), null);
    }

    /// <summary>Back to where the hero left the road. Without such a place the first area's road begins.</summary>
    public static void ReturnToRoad()
    {
        var map = Map.CurrentMap!;
        var node = Game.nodeToWarpBackTo ?? map.GetFirstNodeOfArea(map.GetMapArea(map.startingAreaId)!)!;
        Wipe(
            () =>
            {
                Game.WarpToNode(node, continueWalking: true, pCanUseInput: true, resetPlayer: false);
                Game.nodeToWarpBackTo = null;
            },
            null
        );
    }

    /// <summary>The run has done what it was for.</summary>
    public static void GoHome()
    {
        ScreenGame.innerScreenToDefaultTo = InnerScreenType.InnerScreenBattle;
        Audio.PlaySound(SoundFXType.BattleGameOver);
        End(BattleSessionEndType.Quit, UISubType.ScreenGame, false);
    }

    /// <summary>Who fell goes to the results. Who won from the hub is celebrated, and who came by a door goes back to it.</summary>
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

    /// <summary>The screen closes around the hero, and the run is over.</summary>
    public static void End(BattleSessionEndType type, UISubType screen, bool showEmber)
    {
        if (ScreenHUD.instance.OrNone() is { } hud)
            Game.StartCR(hud.CircleWipeHalfCR(() => Game.EndGame(type, forced: false, screen, instant: false), showEmber));
    }

    static MapNodeDef? NodeOfHero => Game.player.OrNone()?.onSection.OrNone()?.currentNode is { } placed ? Map.CurrentMap?.GetMapNode(placed.id) : null;

    static void Leave(MapAreaDef area, Action? arrived)
    {
        Game.nodeToWarpBackTo = NodeOfHero;
        Wipe(() => Game.WarpToArea(area), arrived);
    }

    /// <summary>The screen closes around the hero, and opens in another place.</summary>
    static void Wipe(Action change, Action? arrived)
    {
        // A player who has quit the run meanwhile is on the way home.
        if (Game.state == GameState.Quitting || ScreenHUD.instance.OrNone() is not { } hud)
            return;
        hud.InsistOnElementBits(ScreenHUD.SHOW_NOTHING);
        Game.playerCanUseInput = false;
        Game.StartCR(
            hud.CircleWipeFullCR(
                () =>
                {
                    change();
                    arrived?.Invoke();
                    // A stage has no use for the hero's buttons.
                    if (!Game.player.OnSpecialNode && Map.currentArea?.areaType != MapAreaType.Minigame)
                        hud.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.LevelBegin);
                },
                false
            )
        );
    }
}
