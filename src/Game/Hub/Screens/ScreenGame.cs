namespace Emberway;

/// <summary>The hub's main screen.</summary>
public sealed partial class ScreenGame : UIBase
{
    const float FadeTime = 0.5f;

    OrvButton Play_OrvButton = null!;
    UITexture Hero_UITexture = null!;

    /// <summary>The player comes out of a black picture.</summary>
    public static bool showBlackFadeOut;

    protected override void OnMade()
    {
        instance = this;
        Hero_UITexture.Source = Game.displayCamera.Target;
        Play_OrvButton.Subscribe(Play, SoundFXType.UiClickPositive);
    }

    public override void Init()
    {
        base.Init();
        Game.ResetDisplayPlayerPosition();
        Game.UpdateDisplayPlayer();
        Audio.PlayMusic(MusicType.Menu);
        if (showBlackFadeOut)
            UI.blackOverlay?.FadeOut(FadeTime);
        showBlackFadeOut = false;
    }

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
