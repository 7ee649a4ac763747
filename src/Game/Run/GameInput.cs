namespace Emberway;

/// <summary>Turns the touches of a run into what the hero does. It follows one finger at a time.</summary>
public static class GameInput
{
    const int None = -1;

    public static float HoldTime;
    public static int ActiveFingerId = None;

    public static bool CanUseInput() => Game.playerCanUseInput && !Game.player.isSleepingOrStunned;

    /// <summary>The touch didn't begin on the interface.</summary>
    public static bool NoUINoise() => !UIPointer.IsOnInterface;

    public static IReadOnlyList<Touch> GetTouches() => Input.Touches;

    public static void Update(float dt)
    {
        foreach (var touch in GetTouches())
        {
            var begins = ActiveFingerId == None;
            if (begins)
                ActiveFingerId = touch.Id;
            else if (touch.Id != ActiveFingerId)
                continue;
            HoldTime += dt;
            if (begins && CanUseInput() && NoUINoise())
                Act(touch);
            if (touch.Phase is TouchPhase.Ended or TouchPhase.Canceled)
                LetGo();
        }
    }

    static void Act(Touch touch)
    {
        if (OnAttackSide(touch))
            Game.player.UseWeapon(false, false, false, false);
        else
            Game.player.Block();
    }

    static bool OnAttackSide(Touch touch) => touch.Position.X / Screen.Width >= 0.5f != Game.gameSettings.leftyMode;

    static void LetGo() => (HoldTime, ActiveFingerId) = (0, None);

    public static void Reset() => LetGo();
}
