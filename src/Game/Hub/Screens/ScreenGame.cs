namespace Emberway;

/// <summary>The hub's main screen.</summary>
public sealed partial class ScreenGame : UIBase
{
    OrvButton Play_OrvButton = null!;

    protected override void OnMade() => Play_OrvButton.Subscribe(Play, SoundFXType.UiClickPositive);

    public override bool SceneCanBeClicked() => false;

    void Play()
    {
        if (CanClick() && !Game.inStartGameLaunchSequence)
            StartFirstRun(1);
    }

    /// <summary>In the first area of the road, until the player can choose.</summary>
    public static void StartFirstRun(int transition)
    {
        // Nobody teaches a new player yet.
        PlatformManager.saveData!.finishedTutorial = true;
        var zone = Game.Def.AdventureMap.mapZoneDefs[0];
        var area = zone.areas[0];
        Game.InitiateGameLaunchSequence(new StartGameParams(StartGameType.MapMode, area.def, area.difficulties.FirstOrDefault(), area, zone, StartGameEntryPoint.MapMode), transition);
    }
}
