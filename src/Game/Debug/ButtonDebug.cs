namespace Emberway;

/// <summary>Shows a developer how many frames are drawn a second, and opens the developer's screen.</summary>
public sealed class ButtonDebug : UIMotion
{
    const string CMP_NAME = "ButtonDebug";
    const float UpdateInterval = 1;

    /// <summary>The button's opacity.</summary>
    public static float alpha = 1;

    UISprite sprite = null!;
    UILabel fpsLabelVal = null!;
    long framesBefore;
    float timeLeft;

    [StaticReset]
    public static void Reset() => alpha = 1;

    /// <summary>Creates the button above the hub and every run; for developers only.</summary>
    public static void Place()
    {
        if (ScreenDebug.IsDeveloper)
            UIComponents.ObjFromTemplate(CMP_NAME, UI.Main_T);
    }

    protected override void OnCreate()
    {
        sprite = Object.Get<UISprite>()!;
        fpsLabelVal = Object.GetInChildren<UILabel>(true)!;
        Object.Get<OrvButton>()!.Subscribe(() => UI.ShowDebugScreen(true));
    }

    protected override void Advance(float dt)
    {
        sprite.Alpha = alpha;
        if ((timeLeft -= dt) > 0)
            return;
        var rate = (Clock.Frames - framesBefore) / UpdateInterval;
        (framesBefore, timeLeft) = (Clock.Frames, UpdateInterval);
        fpsLabelVal.Text = $"{(int)rate}";
        var share = Math.Min(rate * Clock.StepLength, 1);
        fpsLabelVal.Color = new Color(1 - share, share, 0);
    }
}
