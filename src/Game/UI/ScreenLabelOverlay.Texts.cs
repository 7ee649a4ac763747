namespace Emberway;

/// <summary>Words over the picture. There is one label for them: a new word takes the old one's place.</summary>
public sealed partial class ScreenLabelOverlay
{
    const float RisingTime = 2;

    /// <summary>In interface pixels a second.</summary>
    const float RisingSpeed = 6;
    const float Margin = 0.05f;

    /// <summary>Longer sentences wrap; slammed words stand a little larger than this.</summary>
    const int WidestLine = 146;

    OrvLabel ScreenLabelOverlay_LBL_OrvLabel = null!;
    Routine? cr;

    public float slamTime = 0.3f;

    /// <summary>Jumps out, and is pressed flat a little before it stands.</summary>
    public Curve slamCurve = new(new(0, 0, 0, 6), new(0.45f, 1, 0, 0), new(0.8f, 0.25f, -1, -1), new(1, 0.3f));
    public Curve slamFadeCurve = new(new(0, 0, 0, 4), new(0.3f, 1), new(1, 1));
    public float slamMaxScale = 1.5f;
    public float slamAfterWait = 1;

    /// <summary>A step back, then away.</summary>
    public Curve flyAwayCurve = new(new(0, 0, 0, -0.6f), new(0.3f, -0.08f), new(1, 1, 2.6f));
    public Curve flyAwayFadeCurve = new(new(0, 1), new(0.5f, 1), new(1, 0, -2));
    public float flyAwayTime = 0.3f;

    /// <summary>In the interface's world.</summary>
    public float flyAwayHeight = 0.3f;

    UILabel label => ScreenLabelOverlay_LBL_OrvLabel.label;

    public int TextDepth { get => label.Depth; set => label.Depth = value; }

    /// <summary>Rises and fades.</summary>
    public void ShowText(string text, Vector3 position, UILabelColorType color, Transform? parent = null, int? depth = null)
    {
        Write(text, position, color, parent, depth);
        label.ClampWithinCamXBounds(Margin);
        cr = Routines.Start(RiseCR(), Object);
    }

    /// <summary>Slams onto the picture, stands for a moment and flies away.</summary>
    public void ShowTextSlamFade(string text, Vector3 position, UILabelColorType color, Transform? parent = null, int? depth = null)
    {
        Write(text, position, color, parent, depth);
        cr = Routines.Start(SlamCR(position.Y), Object);
    }

    void Write(string text, Vector3 position, UILabelColorType color, Transform? parent, int? depth)
    {
        Game.StopCR(ref cr);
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

    IEnumerator RiseCR()
    {
        // Full for half a second, then it fades for one.
        var alpha = 1.5f;
        for (var time = 0f; time < RisingTime; time += Game.dt)
        {
            label.Transform.IncLocalY(RisingSpeed * Game.dt);
            alpha -= Game.dt;
            label.Alpha = Math.Clamp(alpha, 0, 1);
            yield return null;
        }
        EndText();
    }

    IEnumerator SlamCR(float startY)
    {
        for (var t = 0f; t < slamTime;)
        {
            t += Game.dt;
            var part = Math.Min(t / slamTime, 1);
            var scale = 1 + (slamMaxScale - 1) * slamCurve.Evaluate(part);
            label.Transform.LocalScale = new Vector3(scale, scale, 1);
            label.Alpha = slamFadeCurve.Evaluate(part);
            yield return null;
        }
        yield return Wait.Seconds(slamAfterWait);
        for (var t = 0f; t < flyAwayTime;)
        {
            t += Game.dt;
            var part = Math.Min(t / flyAwayTime, 1);
            label.Transform.SetY(startY + flyAwayHeight * flyAwayCurve.Evaluate(part));
            label.Alpha = flyAwayFadeCurve.Evaluate(part);
            yield return null;
        }
        EndText();
    }

    void EndText()
    {
        label.Object.SetActive(false);
        cr = null;
    }
}
