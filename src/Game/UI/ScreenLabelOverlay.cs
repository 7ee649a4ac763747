namespace Emberway;

/// <summary>What lies above all other views: a colour over the whole picture, and the sign of a paused run. It is always open.</summary>
public sealed partial class ScreenLabelOverlay : UIBase
{
    /// <summary>Above the loading screen.</summary>
    const int Order = 100;

    UISprite FullScreenColor_UISprite = null!;
    CmpPaused? cmpPaused;

    public static string TilemapCacheSize = "";

    public override void Init()
    {
        base.Init();
        (panel.SortingOrder, panel.Depth) = (Order, 2000);
        cmpPaused ??= CmpPaused.Spawn(Transform);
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

    public void ShowFullScreenColor(Color color, float alpha)
    {
        FullScreenColor_UISprite.Color = color.WithAlpha(alpha);
        FullScreenColor_UISprite.Object.SetActive(true);
    }

    public void HideFullScreenColor() => FullScreenColor_UISprite.Object.SetActive(false);
}
