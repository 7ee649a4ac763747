/*
 * Keeps the tutorial actions that are under way. They are created from a node's component, ticked
 * until dead, then cleaned up and removed; unlike the things on the road they don't come from a
 * pool. GameInput passes on the touches that end off the interface.
 */
namespace Emberway;

public sealed partial class Game
{
    public static readonly List<TutorialAction> currentTutorialActions = [];

    /// <summary>None where the hero's weapon can't do what would be taught.</summary>
    public static TutorialAction? CreateTutorialAction(TutorialActionNC nodeComponent)
    {
        if (nodeComponent.tutorialAction == TutorialActionNC.TutorialActionType.Charge && player.specialAttack.currentDef is null)
            return null;
        var action = new TutorialAction();
        action.Init(nodeComponent);
        currentTutorialActions.Add(action);
        return action;
    }

    static void UpdateTutorialActions(float dt)
    {
        for (var i = 0; i < currentTutorialActions.Count; i++)
        {
            var action = currentTutorialActions[i];
            if (!action.dead)
            {
                action.Tick(dt);
                continue;
            }
            action.DeathCleanup();
            // Steps back so that the action which moves into this place is ticked too.
            currentTutorialActions.RemoveAt(i--);
        }
    }

    public static void HandleTutorialTouch(bool onRightSide)
    {
        // Every action in the list hears of the touch. The side is the half of the screen,
        // whatever leftyMode says.
        foreach (var action in currentTutorialActions)
            action.HandleTouch(onRightSide);
    }

    static void ClearTutorialActions()
    {
        foreach (var action in currentTutorialActions)
            action.DeathCleanup();
        currentTutorialActions.Clear();
    }
}
