namespace Emberway;

/// <summary>What the player sees of his run: everything that lies over the world.</summary>
public sealed partial class ScreenHUD : UIBase
{
    OrvButton Leave_OrvButton = null!;

    /// <summary>None before the first run.</summary>
    public static ScreenHUD? instance;

    /// <summary>The player is being asked whether the hero shall get up again.</summary>
    public bool showingReviveUI;

    protected override void OnMade()
    {
        instance = this;
        Leave_OrvButton.Subscribe(Leave, SoundFXType.UiClickNegative);
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        GameInput.Update(dt);
    }

    void Leave()
    {
        if (CanClick() && Game.state == GameState.Playing)
            Game.StartCR(Game.VoluntaryExitCR(false, false));
    }
}
