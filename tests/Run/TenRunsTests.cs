using System.Collections;
using System.Reflection;
using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>Objects, event subscribers and routines that are left over after a run.</summary>
public sealed class TenRunsTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static StartGameParams FirstArea()
    {
        var zone = Game.Def.AdventureMap.mapZoneDefs[0];
        return new StartGameParams(
            StartGameType.MapMode,
            zone.areas[0].def,
            zone.areas[0].difficulties.FirstOrDefault(),
            zone.areas[0],
            zone,
            StartGameEntryPoint.MapMode
        );
    }

    void Launch()
    {
        Game.InitiateGameLaunchSequence(FirstArea(), 0);
        game.UntilInRun();
        game.Seconds(4);
    }

    void UntilHub()
    {
        game.Until(() => Game.state == GameState.Idle && !UI.TransitionInProgress() && UI.ScreenRequests.Count == 0, 20);
        if (UI.IsScreenActive(UISubType.ScreenBattleOver))
            game.Tap("ScreenBattleOver/ContinueButton");
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress() && !CmpTransition.IsActive);
        // Waits for the last coins, sounds and fades.
        game.Seconds(3);
    }

    static readonly (string Way, Action<TenRunsTests> End)[] ways =
    [
        ("left", test => test.game.QuitRun()),
        ("fallen", test => Game.player.SetCurrentHP(0)),
        ("raised, then left", test => test.RiseAndLeave()),
        ("road's end", test => test.FinishLevel()),
        ("left while falling", test => test.FallAndLeave()),
        ("fishing's end", _ => Game.EndGame(BattleSessionEndType.Unknown, forced: false, UISubType.None, instant: true)),
        ("cut scene", _ => Game.EndGame(BattleSessionEndType.CutScene, forced: false, UISubType.ScreenGame, instant: false)),
        ("dungeon's end", _ => Game.EndGame(BattleSessionEndType.DungeonComplete, forced: false, UISubType.None, instant: false)),
        ("forced, then another", test => test.ForceAndStartAgain()),
        ("warped, then left", test => test.WarpAndLeave()),
        ("in the minecart", test => test.RideAndEnd()),
    ];

    void RiseAndLeave()
    {
        Game.player.AddStatusEffect(new StatusEffect(StatusEffectType.Life, Game.player, 1));
        Game.player.SetCurrentHP(0);
        game.Until(() => Game.player.state == PlayerState.Dying);
        game.Until(() => Game.player.state == PlayerState.Alive);
        game.QuitRun();
    }

    void FinishLevel()
    {
        Game.FinishLevel();
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenGrades) && !UI.TransitionInProgress());
        game.Tap("SubScreenGrades/Continue");
        game.Until(() => UI.activePopup is PopupWheel_V3 { state: UIBase.State.Active });
        game.Tap("PopupWheel_V3/SkipButton");
    }

    void FallAndLeave()
    {
        Game.player.SetCurrentHP(0);
        game.Until(() => ScreenHUD.instance!.showingReviveUI);
        Game.StartCR(Game.VoluntaryExitCR(showAd: false, fullscreenWipe: true));
    }

    void ForceAndStartAgain()
    {
        Game.EndGame(BattleSessionEndType.Unknown, forced: true, UISubType.None, instant: false);
        Game.StartGame(FirstArea());
        game.Seconds(3);
        game.QuitRun();
    }

    void WarpAndLeave()
    {
        Game.WarpToNode(Game.Def.AdventureMap.mapAreaDefs[0]!.environmentDef!.loop[0].def!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        game.Seconds(3);
        game.QuitRun();
    }

    void RideAndEnd()
    {
        SideModes.EnterMinigame(2);
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenMiniEntrance) && !UI.TransitionInProgress(), 20);
        // The rules come before the first ride.
        PlayerManager.minigameData.GetInst(2)!.highestScore = 1;
        game.Tap("SubScreenMiniEntrance/Ready");
        game.Until(() => MinecartMadness.current is { info.currentScore: > 3 }, 30);
        Game.EndGame(BattleSessionEndType.Quit, forced: false, UISubType.None, instant: false);
    }

    [Fact]
    public void Ten_runs_ended_in_every_way_leave_nothing_behind()
    {
        game.UntilInHub();
        PlatformManager.saveData!.finishedTutorial = true;
        OrvADS.HasAdverts = false;
        // Abilities on the map glitter at random times, so they are removed.
        DefManager.GetAllAbilityDefs().ForEach(ability => ability.areaUnlockId = -1);
        // No hint must lead to another tab, and no star must open an announcement.
        SeenFlags.currentFlags = ~(SeenFlag)0;
        AI_DefManager.milestoneData.defs.Clear();
        // Views are created once and kept, so the HUD is created before the first count.
        UI.GetScreen(UISubType.ScreenHUD)!.Object.SetActive(true);
        UI.GetScreen(UISubType.ScreenHUD)!.Object.SetActive(false);
        // The object for automatic play is also created once and kept.
        Game.Def.AutoModeDef.Init(Game.player);
        game.Seconds(1);
        var before = State();
        foreach (var (way, end) in ways)
        {
            Launch();
            end(this);
            UntilHub();
            var more = State()
                .Where(now => now.Value > before.GetValueOrDefault(now.Key))
                .Select(now => $"{now.Key}: {now.Value}, not {before.GetValueOrDefault(now.Key)}");
            Assert.True(!more.Any(), $"{way}:\n{string.Join("\n", more)}");
        }
    }

    /// <summary>The numbers of live objects by name, subscribers by event, and running routines.</summary>
    static Dictionary<string, int> State()
    {
        var state = new Dictionary<string, int>
        {
            ["routines"] = Routines.Count,
            ["paused by"] = Game.PausedBy.Count(),
            ["clicks held back by"] = UIPointer.Blockers.Count(),
        };
        foreach (var root in Scene.Roots)
            Count(root, state);
        foreach (var type in typeof(Game).Assembly.GetTypes().Where(type => !type.ContainsGenericParameters && !type.Name.StartsWith('<')))
            CountSubscribers(type, null, state);
        CountSubscribers(typeof(Player), Game.player, state);
        return state;
    }

    static void Count(SceneObject item, Dictionary<string, int> state)
    {
        // These parts of the hub change during the test: the hint about affordable upgrades, the map and the minigames.
        if (!item.ActiveSelf || item.Name is "CharUpgrade" or "Mask" or "GamesButton")
            return;
        state["live " + item.Name] = state.GetValueOrDefault("live " + item.Name) + 1;
        for (var i = 0; i < item.Transform.ChildCount; i++)
            Count(item.Transform.GetChild(i).Object, state);
    }

    static void CountSubscribers(Type type, object? owner, Dictionary<string, int> state)
    {
        var kind = owner is null ? BindingFlags.Static : BindingFlags.Instance;
        foreach (var field in type.GetFields(kind | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
        {
            if (field.Name.StartsWith('<'))
                continue;
            if (field.FieldType.IsSubclassOf(typeof(Delegate)))
                state[$"subscribers of {type.Name}.{field.Name}"] = (field.GetValue(owner) as Delegate)?.GetInvocationList().Length ?? 0;
            else if (owner is null && field.Name.StartsWith("current", StringComparison.Ordinal) && field.GetValue(null) is ICollection things)
                state[$"{type.Name}.{field.Name}"] = things.Count;
        }
    }
}
