/*
 * Runs a list of controls on the hero, in order, when the hero comes within the radius. Tick waits
 * for that moment, marks the component dead and passes each control to Perform. Perform handles
 * simple actions itself and sends the others to PerformElsewhere, which finds their handler in the
 * static Takeovers table shared by all instances. A handler may start only after the hero has
 * stopped, so the list can be finished before it begins. Minigame handlers also depend on
 * Game.currentStats, where the chosen minigame must already be set.
 */
namespace Emberway;

/// <summary>Makes the hero perform actions in order on arrival, once. Its position is also used by warps.</summary>
public sealed class PlayerControlNC : NodeComponent
{
    public List<PlayerControlType> controlTypes = [];
    public int additionalValue;

    /// <summary>The character whose state changes, for controls that do that.</summary>
    public Character chara = Character.None;

    public override void Tick(float dt)
    {
        // While the hero has no current area nothing is used up: the component keeps its state and
        // the next Tick tries again. The null-forgiving uses of Game.player rely on
        // PlayerWithinRadius being false without a hero.
        if (!Game.PlayerWithinRadius(WorldPos, radius) || Game.player!.currentArea is null)
            return;
        // Set before the actions, so that an exception in one of them can't leave the component
        // active and repeat the list.
        state = State.Dead;
        // A control that halts the hero doesn't hold up the list: with StartArchery followed by
        // FadeOutMusic, the music fade is called as soon as StopWalking returns, not when the
        // minigame ends.
        foreach (var control in controlTypes)
            Perform(control, Game.player!);
    }

    void Perform(PlayerControlType control, Player player)
    {
        switch (control)
        {
            case PlayerControlType.ForceCenterLaneSwap:
                player.SwapLane(LanePosition.CenterLane, true);
                break;
            case PlayerControlType.ForceRightLaneSwap:
                player.SwapLane(LanePosition.RightLane, true);
                break;
            case PlayerControlType.ForceLeftLaneSwap:
                player.SwapLane(LanePosition.LeftLane, true);
                break;
            case PlayerControlType.ForceSwingWeapon:
                player.UseWeapon();
                break;
            case PlayerControlType.PlayCheerAnimation:
                player.PlayAnimation("cheer", false, 1);
                break;
            case PlayerControlType.LaneSwappingDisabled:
                // This and the input and footstep flags stay as set after the component is dead,
                // so a control that disables something needs a later one that enables it.
                player.laneSwappingDisabled = true;
                break;
            case PlayerControlType.LaneSwappingEnabled:
                player.laneSwappingDisabled = false;
                break;
            case PlayerControlType.InputDisabled:
                Game.playerCanUseInput = false;
                break;
            case PlayerControlType.InputEnabled:
                Game.playerCanUseInput = true;
                break;
            case PlayerControlType.PlayFootstepSounds:
                player.playFootStepSFX = true;
                break;
            case PlayerControlType.StopFootstepSounds:
                player.playFootStepSFX = false;
                break;
            case PlayerControlType.FadeOutMusic:
                Audio.FadeOutMusic();
                break;
            case PlayerControlType.UIShowAreaName:
                // Without a current area the banner gets an empty name.
                CmpEnterDungeon.ShowDungeonEnter(Game.Def.dungeonNameParams, Map.currentArea?.Name ?? "", null);
                break;
            default:
                PerformElsewhere(control, player);
                break;
        }
    }

    /// <summary>Actions that other parts of the game handle; they register in <see cref="Takeovers"/>.</summary>
    void PerformElsewhere(PlayerControlType control, Player player)
    {
        // A type with neither a case in Perform nor an entry here is skipped silently, so a
        // missing registration shows only as an action that doesn't happen.
        if (!Takeovers.TryGetValue(control, out var takeover))
            return;
        // The component's own radius is passed on to StopWalking, and Begin runs as its callback;
        // without HaltsHero, Begin runs before the next control in the list.
        if (takeover.HaltsHero)
            player.StopWalking(radius, () => takeover.Begin(this));
        else
            takeover.Begin(this);
    }

    /// <summary>When a boss guards the end, the dungeon ends when the boss dies.</summary>
    static void EndDungeon()
    {
        // Outside a dungeon there is nothing to end, and with a boss wave arriving here must not
        // finish the dungeon early.
        if (Game.currentDungeon is not { } dungeon || Map.hasBossWave)
            return;
        // The super ability is cleaned up first, while the dungeon has not yet been ended.
        Game.player.CleanupSuperAbility();
        PlayerManager.EndDungeon(dungeon.def.dungeonId, true);
    }

    /// <summary>Starts the minigame whose door or card the player has chosen.</summary>
    static void BeginMinigame(PlayerControlNC control)
    {
        // The control's type doesn't select the game: archery, chests and minecarts share this
        // method, and currentMiniGameDef decides. GameModeChoiceNC sets that definition on entry
        // or discovery and clears it when its sign spawns. If any link in the chain is null, an
        // error is logged and no minigame starts.
        if (Game.currentStats?.currentMiniGameDef?.GetMinigameInst() is { } miniGame)
            Game.StartMinigame(miniGame, hideMiniEntrance: false, instantStart: false);
        else
            Log.Error($"{control.type} at {control.WorldPos}: no minigame was chosen");
    }

    /// <summary>Every area with a pond is a fishing nook.</summary>
    static void BeginFishing(PlayerControlNC control)
    {
        // AreaId is 0 when the map or node can't be found; if no nook matches the area, nothing
        // happens.
        if (DefManager.GetFishingNookDefByAreaId(control.AreaId) is { } nook)
            Game.player.MadeFishingChoice(nook);
    }

    /// <summary>
    /// HaltsHero decides whether the hero must stop before Begin is called. Begin gets the control
    /// that set it off, which lets BeginFishing read its AreaId and the NPCStateChange handler its
    /// chara.
    /// </summary>
    public readonly record struct Takeover(bool HaltsHero, Action<PlayerControlNC> Begin);

    /// <summary>Handlers by control type; minigames, fishing, endings and the tutorial register theirs here.</summary>
    public static Dictionary<PlayerControlType, Takeover> Takeovers { get; } =
        new()
        {
            [PlayerControlType.DungeonEnding] = new(false, _ => EndDungeon()),
            [PlayerControlType.RushEnding] = new(false, Rushes.Complete),
            [PlayerControlType.StartArchery] = new(true, BeginMinigame),
            [PlayerControlType.StartChooseChest] = new(true, BeginMinigame),
            [PlayerControlType.StartMinecartMadness] = new(true, BeginMinigame),
            [PlayerControlType.InitFishing] = new(false, BeginFishing),
            [PlayerControlType.GoFishing] = new(true, _ => FishingManager.PlayerInPosition()),
            [PlayerControlType.NPCStateChange] = new(false, control => PlayerManager.npcStateData.MeetOnTheRoad(control.chara)),
            [PlayerControlType.TutorialEmberEncounter] = new(true, _ => Game.Meet(Game.TutorialEmberCR())),
            [PlayerControlType.TutorialMonaEncounter] = new(true, _ => Game.Meet(Game.TutorialMonaEncounterCR())),
        };

    /// <summary>
    /// A new value needs either a case in Perform or an entry in Takeovers to have an effect on
    /// arrival.
    /// </summary>
    public enum PlayerControlType
    {
        ForceCenterLaneSwap = 0,
        ForceRightLaneSwap = 1,
        ForceLeftLaneSwap = 2,
        ForceSwingWeapon = 3,
        QuestTaskComplete = 5000,
        CutSceneWarpNode = 5001,
        NPCStateChange = 5002,
        PlayCheerAnimation = 10000,
        LaneSwappingDisabled = 100000,
        LaneSwappingEnabled = 100001,
        InputDisabled = 100002,
        InputEnabled = 100003,
        DungeonEnding = 200000,
        RushEnding = 200001,
        StartArchery = 300000,
        StartChooseChest = 300001,
        InitFishing = 300002,
        GoFishing = 300003,
        StartMinecartMadness = 300004,
        FadeOutMusic = 400000,
        PlayFootstepSounds = 400001,
        StopFootstepSounds = 400002,
        PlayerSpawnPoint = 500000,
        TutorialEmberEncounter = 600000,
        TutorialMonaEncounter = 600001,
        UIShowAreaName = 700000,
        ShowCurrentAreaStats = 700001,
    }
}
