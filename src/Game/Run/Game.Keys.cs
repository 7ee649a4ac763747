namespace Emberway;

/// <summary>The keys of a run. They do what touches do.</summary>
public sealed partial class Game
{
    static void TickKeys()
    {
        if (Input.WasReleased(Key.Space))
            ScreenHUD.instance.OrNone()?.ToolButtonClicked();
        Act(Key.D, () => player.UseWeapon(false, false, false, false));
        Act(Key.A, () => player.Block());
        Act(Key.Q, () => player.MoveLeftOneLane());
        Act(Key.E, () => player.MoveRightOneLane());
        if (!ScreenDebug.IsDeveloper)
            return;
        if (Input.WasPressed(Key.K))
            ScreenDebug.instaMonsterKill = !ScreenDebug.instaMonsterKill;
        if (Input.WasPressed(Key.M))
            ScreenDebug.disableMonsterSpawning = !ScreenDebug.disableMonsterSpawning;
    }

    static void Act(Key key, Action action)
    {
        if (!Input.WasPressed(key))
            return;
        action();
        player.CausedInput();
    }
}
