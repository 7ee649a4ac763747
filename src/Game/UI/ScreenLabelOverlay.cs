using Emberway.Utils;

namespace Emberway;

/// <summary>
/// What lies above all other views, and is always open: words that fly up, a colour over the whole picture, the bubble that explains,
/// the sign of a paused run, and everything that flies about.
/// </summary>
public sealed partial class ScreenLabelOverlay : UIBase
{
    /// <summary>Above the loading screen.</summary>
    const int Order = 100;
    const int PausedOrder = 9000;

    OrvLabel DebugText_OrvLabel = null!;
    UISprite FullScreenColor_UISprite = null!;
    CmpPaused? cmpPaused;

    public CmpInfoThing? cmpInfoThing;

    public static string TilemapCacheSize = "";

    protected override void OnMade() => DebugText_OrvLabel.Object.SetActive(false);

    public override void Init()
    {
        base.Init();
        (panel.SortingOrder, panel.Depth) = (Order, 2000);
        label.Alpha = 0;
        if (cmpInfoThing is null)
        {
            cmpInfoThing = CmpInfoThing.Spawn(Transform);
            cmpInfoThing?.gameObject.SetActive(false);
        }
        cmpPaused ??= CmpPaused.Spawn(Transform);
        if (cmpPaused is not null)
            cmpPaused.CmpPaused_UIPanel.SortingOrder = cmpPaused.CmpPaused_UIPanel.Depth = PausedOrder;
        UI.SetMaxDimensions(FullScreenColor_UISprite);
        HideFullScreenColor();
    }

    public override void Tick(float dt)
    {
        base.Tick(dt);
        cmpPaused?.Tick();
    }

    /// <summary>Only a run that goes on can be paused.</summary>
    public void ShowPaused()
    {
        if (cmpPaused is { showing: false } && Game.state == GameState.Playing)
            cmpPaused.Show();
    }

    /// <summary>Explains what was touched.</summary>
    public void ShowInfoThing(string title, string body, Vector2 startWorldPos) => cmpInfoThing?.SetContent(UI.CurrentSettings!.infoThingConfig, title, body, startWorldPos);

    public void ShowFullScreenColor(Color color, float alpha)
    {
        FullScreenColor_UISprite.Color = color.WithAlpha(alpha);
        FullScreenColor_UISprite.Object.SetActive(true);
    }

    public void HideFullScreenColor() => FullScreenColor_UISprite.Object.SetActive(false);

    /// <summary>The colour stays as it is at the end.</summary>
    public IEnumerator FadeScreen(Color color, float startAlpha, float endAlpha, float time)
    {
        ShowFullScreenColor(color, startAlpha);
        return TweenRoutines.Fade(FullScreenColor_UISprite, startAlpha, endAlpha, time);
    }
}
