using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Minigames;

/// <summary>A player who enters one of Ludvig's minigames from the road, in the real game.</summary>
public abstract class StageTest : RunTest
{
    const float Curtains = 15;

    protected static bool AtEntrance => UI.IsSubScreenActive(UISubType.SubScreenMiniEntrance) && !UI.TransitionInProgress();

    protected static MinigameInst Record(int minigameId) => PlayerManager.minigameData.GetInst(minigameId)!;

    /// <summary>
    /// Enters through the minigame's door, and closes the rules on the first visit. Nothing of the run is visible in front of the curtains.
    /// </summary>
    protected T Enter<T>(int minigameId)
        where T : class, IMiniGame
    {
        SideModes.EnterMinigame(minigameId);
        game.Until(
            () =>
            {
                Assert.False(Map.OnDetour && ScreenHUD.currentMask != ScreenHUD.SHOW_NOTHING);
                return AtEntrance;
            },
            Curtains
        );
        game.Tap("SubScreenMiniEntrance/Ready");
        game.Until(() => UI.IsPopupActive(UISubType.PopupMinigameRules) && !UI.TransitionInProgress());
        game.Tap("PopupMinigameRules/Back");
        return Assert.IsAssignableFrom<T>(Game.currentMinigame);
    }

    /// <summary>Waits until the round is over and paid, and starts the next one.</summary>
    protected void PlayAgain()
    {
        game.Until(() => AtEntrance, 2 * Curtains);
        game.Tap("SubScreenMiniEntrance/Ready");
        game.Until(() => !AtEntrance);
    }

    /// <summary>Leaves the minigame: the run continues at the door, and the hero is visible again.</summary>
    protected void Leave()
    {
        game.Until(() => AtEntrance, 2 * Curtains);
        game.Tap("SubScreenMiniEntrance/Leave");
        game.Until(() => !Game.InMinigame && !Map.OnDetour && Game.playerCanUseInput, Curtains);
        var start = Hero.Position;
        game.Until(() => Hero.Position.Y > start.Y + 1, Curtains);
        Assert.Equal(PlayerState.Alive, Hero.state);
        Assert.DoesNotContain(Hero.Object.GetAllInChildren<SpriteRenderer>(), part => part.Color.A == 0);
    }
}
