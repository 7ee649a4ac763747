/*
 * Carries out one control on the hero, either directly or through a table of handlers. Perform
 * covers the simple actions with calls and flags on the player, Game and Audio, and passes the
 * others to PerformElsewhere. That method looks the control up in Takeovers, a public, mutable
 * table which starts with the two tutorial meetings.
 */
namespace Emberway;

public sealed partial class PlayerControlNC
{
    void Perform(PlayerControlType control, Player player)
    {
        switch (control)
        {
            case PlayerControlType.ForceCenterLaneSwap: player.SwapLane(LanePosition.CenterLane, true); break;
            case PlayerControlType.ForceRightLaneSwap: player.SwapLane(LanePosition.RightLane, true); break;
            case PlayerControlType.ForceLeftLaneSwap: player.SwapLane(LanePosition.LeftLane, true); break;
            case PlayerControlType.ForceSwingWeapon: player.UseWeapon(false, false, false, false); break;
            case PlayerControlType.PlayCheerAnimation: player.PlayAnimation("cheer", false, 1); break;
            // The flag outlives this component; in this switch only LaneSwappingEnabled clears it.
            case PlayerControlType.LaneSwappingDisabled: player.laneSwappingDisabled = true; break;
            case PlayerControlType.LaneSwappingEnabled: player.laneSwappingDisabled = false; break;
            case PlayerControlType.InputDisabled: Game.playerCanUseInput = false; break;
            case PlayerControlType.InputEnabled: Game.playerCanUseInput = true; break;
            case PlayerControlType.PlayFootstepSounds: player.playFootStepSFX = true; break;
            case PlayerControlType.StopFootstepSounds: player.playFootStepSFX = false; break;
            case PlayerControlType.FadeOutMusic: Audio.FadeOutMusic(); break;
            case PlayerControlType.UIShowAreaName: CmpEnterDungeon.ShowDungeonEnter(Game.Def.dungeonNameParams, player.currentArea?.Name ?? "", null); break;
            default: PerformElsewhere(control, player); break;
        }
    }

    /// <summary>What other parts of the game take over from here: they say how, in <see cref="Takeovers"/>.</summary>
    void PerformElsewhere(PlayerControlType control, Player player)
    {
        // A control without a handler does nothing and leaves no log entry.
        if (!Takeovers.TryGetValue(control, out var takeover))
            return;
        // With HaltsHero, Begin is only handed to StopWalking as a callback; otherwise it has run
        // by the time this method returns.
        if (takeover.HaltsHero)
            player.StopWalking(radius, () => takeover.Begin(this));
        else
            takeover.Begin(this);
    }

    /// <summary>
    /// Begin receives the component itself, so a handler can read its position, radius or chara.
    /// </summary>
    public readonly record struct Takeover(bool HaltsHero, Action<PlayerControlNC> Begin);

    /// <summary>Minigames, fishing, endings and the tutorial put in here what begins at a control of theirs.</summary>
    public static Dictionary<PlayerControlType, Takeover> Takeovers { get; } = new()
    {
        [PlayerControlType.TutorialEmberEncounter] = new(true, _ => Game.Meet(Game.TutorialEmberCR())),
        [PlayerControlType.TutorialMonaEncounter] = new(true, _ => Game.Meet(Game.TutorialMonaEncounterCR())),
    };
}
