namespace Emberway;

/// <summary>The hub's tab from which the player sets out.</summary>
public sealed class InnerScreenBattle : UIInnerScreen
{
    OrvButton Play_OrvButton = null!;

    protected override void OnMade() => Play_OrvButton.Subscribe(Play, SoundFXType.UiClickPositive);

    static void Play()
    {
        if (UI.activeScreen!.CanClick() && !Game.inStartGameLaunchSequence)
            ScreenGame.StartFirstRun(1);
    }
}
