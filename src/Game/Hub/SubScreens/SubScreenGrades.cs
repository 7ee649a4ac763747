namespace Emberway;

/// <summary>An area has been completed.</summary>
public sealed class SubScreenGrades : UIBase
{
    UISprite BGDim_UISprite = null!;
    UIWidget Window_UIWidget = null!;
    UILabel TitleLabel_UILabel = null!;
    UILabel TimeVal_UILabel = null!;
    UILabel BonusGoldAmount_UILabel = null!;
    OrvButton Continue_OrvButton = null!;

    protected override void OnMade() => Continue_OrvButton.Subscribe(TryClose, SoundFXType.UiClickPositive);

    public override void SetContent(UIRequest request)
    {
        if (request is not SubscreenGradesRequest grades)
            return;
        TitleLabel_UILabel.Text = grades.area?.GetName() ?? "";
        TimeVal_UILabel.Text = TimeSpan.FromSeconds((int)grades.time).ToString("c");
        BonusGoldAmount_UILabel.Text = $"{(grades.newlyCompleted is null ? 0 : grades.bonusGold)}";
    }

    public override void Init()
    {
        base.Init();
        UI.SetMaxDimensions(BGDim_UISprite);
        HoldRun();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        if (BackPressed())
            TryClose();
    }

    void TryClose()
    {
        if (CanClick())
            Close();
    }

    protected override IEnumerator TransInCR()
    {
        StartMotion(FadeInDimCR(BGDim_UISprite));
        yield return JuicyShowCR(Window_UIWidget, UI.LocalMidBot, Vector2.Zero);
    }

    protected override IEnumerator TransOutCR()
    {
        StartMotion(FadeOutDimCR(BGDim_UISprite));
        yield return JuicyHideCR(Window_UIWidget, Vector2.Zero, UI.LocalMidBot);
        GoOn();
        Game.SetGameState(GameState.Quitting);
        Game.player.StopWalking(0);
        Game.StartCR(Game.VoluntaryExitCR(DefManager.globalPlayerDataFile.adOnAdventureQuitEnabled, true));
    }
}
