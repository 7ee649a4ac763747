/*
 * Keeps one panel and reuses it: Show creates it only when none exists, and the close button
 * merely deactivates it. Creation wires the buttons and lists the machine's data, while each
 * enabling restarts the count. Advance then turns the frames counted since the last reading into a
 * rate with a colour.
 */
namespace Emberway;

/// <summary>A small panel for developers: the frame rate and information about the machine.</summary>
public sealed class DebugGUI : UIMotion
{
    const string CMP_NAME = "DebugGUI";
    const float fpsUpdateInterval = 0.5f;

    /// <summary>Frame rates from which the colour is yellow, and green.</summary>
    const float Bearable = 10;
    const float Good = 30;

    static DebugGUI? instance;

    UILabel FpsString_UILabel = null!;
    OrvButton CloseGUI_OrvButton = null!;
    OrvButton ToggleInfo_OrvButton = null!;
    Transform SystemInfo_T = null!;
    UIGrid GUIInfoGrid_UIGrid = null!;
    long framesBefore;
    double timeBefore;

    [StaticReset]
    public static void Reset() => instance = null;

    public static void Show()
    {
        if (!instance.Exists())
            instance = UIComponents.ObjFromTemplate(CMP_NAME, UI.Main_T)?.Get<DebugGUI>();
        instance?.Object.SetActive(true);
    }

    protected override void OnCreate()
    {
        // Must come first: the lines below use fields that are null until bound.
        UIComponents.Bind(this, Object);
        CloseGUI_OrvButton.Subscribe(() => Object.SetActive(false));
        ToggleInfo_OrvButton.Subscribe(() => SystemInfo_T.SetActive(!SystemInfo_T.Object.ActiveSelf));
        CmpDebugEntry.ListSystem(GUIInfoGrid_UIGrid);
    }

    protected override void OnEnable()
    {
        // A fresh baseline keeps hidden time out of the next rate.
        base.OnEnable();
        (framesBefore, timeBefore) = (Clock.Frames, Clock.RealTime);
    }

    protected override void Advance(float dt)
    {
        var passed = Clock.RealTime - timeBefore;
        if (passed < fpsUpdateInterval)
            return;
        // Divides by the time really passed, not the nominal interval: 20 frames in 0.52 s give
        // 38.46.
        ShowRate((float)((Clock.Frames - framesBefore) / passed));
        (framesBefore, timeBefore) = (Clock.Frames, Clock.RealTime);
    }

    void ShowRate(float fps) => (FpsString_UILabel.Text, FpsString_UILabel.Color) = Describe(fps);

    /// <summary>
    /// The colour follows the unrounded rate, so 29.996 reads "30.00 FPS" but is yellow.
    /// </summary>
    public static (string Text, Color Color) Describe(float fps) =>
        (
            FormattableString.Invariant($"{fps:F2} FPS"),
            fps < Bearable ? Color.Red
            : fps < Good ? Color.Yellow
            : Color.Green
        );
}
