using Emberway.Utils;

namespace Emberway;

/// <summary>
/// The overlay above all other views, which is always open: rising texts, a tint over the whole screen, the info bubble, the pause sign, and flying
/// icons.
/// </summary>
public sealed class ScreenLabelOverlay : UIBase
{
    /// <summary>The sorting order, above the loading screen.</summary>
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

    /// <summary>Only shown when a run is in progress.</summary>
    public void ShowPaused()
    {
        if (cmpPaused is { showing: false } && Game.state == GameState.Playing)
            cmpPaused.Show();
    }

    /// <summary>Shows an info bubble about the touched element.</summary>
    public void ShowInfoThing(string title, string body, Vector2 startWorldPos) =>
        cmpInfoThing?.SetContent(UI.CurrentSettings!.infoThingConfig, title, body, startWorldPos);

    public void ShowFullScreenColor(Color color, float alpha)
    {
        FullScreenColor_UISprite.Color = color.WithAlpha(alpha);
        FullScreenColor_UISprite.Object.SetActive(true);
    }

    public void HideFullScreenColor() => FullScreenColor_UISprite.Object.SetActive(false);

    /// <summary>The colour stays on the screen at the end.</summary>
    public IEnumerator FadeScreen(Color color, float startAlpha, float endAlpha, float time)
    {
        ShowFullScreenColor(color, startAlpha);
        return TweenRoutines.Fade(FullScreenColor_UISprite, startAlpha, endAlpha, time);
    }

    // Texts over the screen. All share one label: a new text replaces the previous one.

    const float RisingTime = 2;

    /// <summary>Seconds until a short text has faded.</summary>
    const float FadedAfter = 1.5f;

    /// <summary>Interface pixels per second.</summary>
    const float RisingSpeed = 6;
    const float Margin = 0.05f;

    /// <summary>The maximum width of a line; longer texts wrap. Slammed texts appear slightly larger.</summary>
    const int WidestLine = 146;

    static readonly Vector2 plateRim = new(16, 10);

    OrvLabel ScreenLabelOverlay_LBL_OrvLabel = null!;
    UISprite TextPlate_UISprite = null!;
    Routine? cr;

    public float slamTime = 0.12f;

    /// <summary>The text grows quickly, and shrinks a little before it comes to rest.</summary>
    public Curve slamCurve = new(new(0, 0, 0, 6), new(0.45f, 1, 0, 0), new(1, 0));
    public Curve slamFadeCurve = new(new(0, 0, 0, 4), new(0.3f, 1), new(1, 1));
    public float slamMaxScale = 1.5f;
    public float slamAfterWait = 1;

    /// <summary>The text moves back a little, then flies away.</summary>
    public Curve flyAwayCurve = new(new(0, 0, 0, -0.6f), new(0.3f, -0.08f), new(1, 1, 2.6f));
    public Curve flyAwayFadeCurve = new(new(0, 1), new(0.5f, 1), new(1, 0, -2));
    public float flyAwayTime = 0.3f;

    /// <summary>The distance in the interface's world.</summary>
    public float flyAwayHeight = 0.3f;

    UILabel label => ScreenLabelOverlay_LBL_OrvLabel.label;

    public int TextDepth
    {
        get => label.Depth;
        set => label.Depth = value;
    }

    /// <summary>Shows a text that rises and fades.</summary>
    public void ShowText(string text, Vector3 position, UILabelColorType color, Transform? parent = null, int? depth = null)
    {
        Write(text, position, color, parent, depth);
        label.ClampWithinCamXBounds(Margin);
        // Refusals have to be readable on any background.
        if (color == UILabelColorType.Red)
            ShowPlate();
        cr = Routines.Start(RiseCR(), Object);
    }

    /// <summary>Shows a text that slams onto the screen, rests for a moment and flies away.</summary>
    public void ShowTextSlamFade(string text, Vector3 position, UILabelColorType color, Transform? parent = null, int? depth = null)
    {
        Write(text, position, color, parent, depth);
        cr = Routines.Start(SlamCR(position.Y), Object);
    }

    void Write(string text, Vector3 position, UILabelColorType color, Transform? parent, int? depth)
    {
        Game.StopCR(ref cr);
        TextPlate_UISprite.Object.SetActive(false);
        var place = label.Transform;
        place.SetParent(parent.OrNone() ?? Transform, true);
        place.LocalScale = Vector3.One;
        place.Position = position with { Z = place.Position.Z };
        label.Object.SetActive(true);
        label.Alpha = 1;
        label.Text = text;
        label.Overflow = UIOverflow.Resize;
        if (label.PrintedSize.X > WidestLine)
        {
            label.Overflow = UIOverflow.ResizeHeight;
            label.SetSize(WidestLine, label.Height);
        }
        label.Depth = depth ?? label.Depth;
        ScreenLabelOverlay_LBL_OrvLabel.Color = color;
    }

    void ShowPlate()
    {
        var plate = TextPlate_UISprite;
        plate.Object.SetActive(true);
        plate.Transform.SetParent(label.Transform.Parent!, false);
        plate.Depth = label.Depth - 1;
        plate.SetSize((int)(label.PrintedSize.X + plateRim.X), (int)(label.PrintedSize.Y + plateRim.Y));
    }

    IEnumerator RiseCR()
    {
        // Fully visible for half a second, then fades for one second. Longer texts stay until they could be read.
        var longer = MathF.Max(0, UI.ReadingTime(label.Text) - FadedAfter);
        var alpha = FadedAfter + longer;
        for (var time = 0f; time < RisingTime + longer; time += Game.dt)
        {
            label.Transform.IncLocalY(RisingSpeed * Game.dt);
            alpha -= Game.dt;
            label.Alpha = TextPlate_UISprite.Alpha = System.Math.Clamp(alpha, 0, 1);
            TextPlate_UISprite.Transform.Position = label.Transform.Position;
            yield return null;
        }
        EndText();
    }

    IEnumerator SlamCR(float startY)
    {
        for (var t = 0f; t < slamTime; )
        {
            t += Game.dt;
            var part = System.Math.Min(t / slamTime, 1);
            var scale = 1 + (slamMaxScale - 1) * slamCurve.Evaluate(part);
            label.Transform.LocalScale = new Vector3(scale, scale, 1);
            label.Alpha = slamFadeCurve.Evaluate(part);
            yield return null;
        }
        yield return Wait.Seconds(slamAfterWait);
        for (var t = 0f; t < flyAwayTime; )
        {
            t += Game.dt;
            var part = System.Math.Min(t / flyAwayTime, 1);
            label.Transform.SetY(startY + flyAwayHeight * flyAwayCurve.Evaluate(part));
            label.Alpha = flyAwayFadeCurve.Evaluate(part);
            yield return null;
        }
        EndText();
    }

    void EndText()
    {
        label.Object.SetActive(false);
        TextPlate_UISprite.Object.SetActive(false);
        cr = null;
    }

    [StaticReset]
    internal static void ResetStatics() => TilemapCacheSize = "";
}
