namespace Emberway;

/// <summary>What the player sees of his run: everything that lies over the world.</summary>
public sealed partial class ScreenHUD : UIBase
{
    OrvButton Leave_OrvButton = null!;

    /// <summary>None before the first run.</summary>
    public static ScreenHUD? instance;

    /// <summary>Called once, when the HUD is ready for the next run.</summary>
    public static Action? OnInitialization;

    protected override void OnMade()
    {
        instance = this;
        Leave_OrvButton.Subscribe(Leave, SoundFXType.UiClickNegative);
    }

    public override void Init()
    {
        base.Init();
        OpenPicture();
        ContinueContainer_T.Object.SetActive(false);
        InitiateScreenTransition(HUDScreenTransitions.LevelBegin);
        var ready = OnInitialization;
        OnInitialization = null;
        ready?.Invoke();
        Game.SetPlayerToNewAreaAndNode(Map.currentArea);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        GameInput.Update(dt);
    }

    /// <summary>What stands in the way of a scene goes aside for it.</summary>
    public void InitiateScreenTransition(HUDScreenTransitions transition)
    {
        if (transition is HUDScreenTransitions.LevelEnd or HUDScreenTransitions.OutpostEnter or HUDScreenTransitions.AreaSplitEnter or HUDScreenTransitions.WarpZoneEnter)
            Leave_OrvButton.Object.SetActive(false);
        else if (transition != HUDScreenTransitions.NONE)
            Leave_OrvButton.Object.SetActive(true);
    }

    void Leave()
    {
        if (!CanClick() || Game.state != GameState.Playing || !Game.player.IsAlive())
            return;
        Game.SetGameState(GameState.Quitting);
        Game.SpawnLootDroplets();
        Game.currentStartGameParams!.showWallCrumbleIfComplete = false;
        Game.StartCR(Game.VoluntaryExitCR(DefManager.globalPlayerDataFile.adOnAdventureQuitEnabled, false));
    }

    public static void Forget() => (instance, OnInitialization, lastCircleZoomPosition) = (null, null, default);
}
