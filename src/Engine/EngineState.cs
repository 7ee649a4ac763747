namespace Emberway.Engine;

/// <summary>Resets all static state of the engine, so that a game can be restarted in the same process.</summary>
public static class EngineState
{
    public static void Reset()
    {
        Scene.Clear();
        Routines.Reset();
        Renderer.Reset();
        UIMotion.Reset();
        UIPointer.Reset();
        UIBackKey.Reset();
        UIInput.ForgetCurrent();
        UILetters.Reset();
        UISprite.ForgetReports();
        Camera.Reset();
        Picture.Reset();
        Screen.Reset();
        Input.Reset();
        SoundSource.Reset();
        Clock.Reset();
        Rng.Reset();
        Resources.Reset();
        Json.CompiledRecords = null;
    }
}
