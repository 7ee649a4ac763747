namespace Emberway;

/// <summary>Puts the static things of this folder back to their beginning, for a new start in one process.</summary>
public static class FoundationState
{
    public static void Reset()
    {
        ObjectPooling.Reset();
        SpriteSheetCache.Reset();
        OrvAnimator.ForgetAll();
        Game.ClearPaletteAnims();
        CipherSettings.Forget();
        Game.dt = Clock.StepLength;
        Game.state = GameState.Loading;
        Game.player = null!;
    }
}
