using Emberway.Utils;
using Math = System.Math;

namespace Emberway;

/// <summary>
/// A bubble that explains what was touched: it grows out of the finger, rests above it, and fades after a while, or when anything is
/// touched or opened.
/// </summary>
public sealed class CmpInfoThing : OrvCmp
{
    public const string CMP_NAME = "CmpInfoThing";

    /// <summary>From the screen's edge, in the interface's world.</summary>
    const float Margin = 0.05f;

    readonly List<Routine> showCRs = [];

    UIWidget CmpInfoThing_UIWidget = null!;
    OrvLabel title_OrvLabel = null!;
    OrvLabel body_OrvLabel = null!;
    UISprite bodyBg_UISprite = null!;
    OrvButton bodyBg_OrvButton = null!;
    Config config = new();
    Vector3 startPos;
    Vector3 endPos;
    bool clicked;

    public bool isActive;

    public static CmpInfoThing? Spawn(Transform parent) => UIComponents.ObjFromTemplate<CmpInfoThing>(CMP_NAME, parent);

    /// <param name="start">Where it grows from, in the interface's world.</param>
    public void SetContent(Config shown, string title, string body, Vector2 start)
    {
        Game.StopCRs(showCRs);
        (config, clicked, isActive) = (shown, false, false);
        CmpInfoThing_UIWidget.Alpha = 0;
        gameObject.SetActive(true);
        transform.LocalScale = Vector3.One;
        (title_OrvLabel.label.Text, body_OrvLabel.label.Text) = (title, body);
        FitToTexts();

        transform.Position = new Vector3(start.X, start.Y + config.finalYOffset + bodyBg_UISprite.GetWorldSize().Y, 0);
        CmpInfoThing_UIWidget.SetSize(bodyBg_UISprite.Width, bodyBg_UISprite.Height);
        CmpInfoThing_UIWidget.ClampWithinCamBounds(Margin, Margin);
        endPos = transform.LocalPosition;
        transform.Position = new Vector3(start, 0);
        startPos = transform.LocalPosition;
        transform.LocalScale = Vector3.Zero;

        bodyBg_OrvButton.clickCallback = null;
        showCRs.Add(Game.StartCR(ShowCR()));
    }

    /// <summary>The title over the body, both around the middle, and the ground around them.</summary>
    void FitToTexts()
    {
        const int side = 9,
            rim = 7,
            gap = 2;
        var (title, body) = (title_OrvLabel.label, body_OrvLabel.label);
        var width = (int)Math.Max(title.PrintedSize.X, body.PrintedSize.X) + 2 * side;
        var height = (int)(title.PrintedSize.Y + body.PrintedSize.Y) + gap + 2 * rim;
        bodyBg_UISprite.SetSize(width + width % 2, height + height % 2);
        var top = bodyBg_UISprite.Height / 2 - rim;
        title.Transform.LocalPosition = new Vector3(0, top, 0);
        body.Transform.LocalPosition = new Vector3(0, top - title.PrintedSize.Y - gap, 0);
    }

    IEnumerator ShowCR()
    {
        isActive = true;
        showCRs.Add(Game.StartCR(TweenRoutines.Fade(CmpInfoThing_UIWidget, 0, 1, config.fadeInTime)));
        showCRs.Add(Game.StartCR(TweenRoutines.Scale(transform, new Vector3(config.startScale, 1), Vector3.One, config.transTime, UI.curves.hugeOverShoot)));
        yield return TweenRoutines.Move(transform, startPos, endPos, config.transTime, UI.curves.transIn);
        bodyBg_OrvButton.clickCallback = Clicked;
        for (var rested = 0f; isActive && !clicked && rested < config.showingTime && Input.Touches.Count == 0; rested += Game.dt)
            yield return null;
        yield return TweenRoutines.Fade(CmpInfoThing_UIWidget, 1, 0, config.fadeAwayTime);
        isActive = false;
        gameObject.SetActive(false);
    }

    /// <summary>One that is still on its way arrives first.</summary>
    public void Clicked()
    {
        (clicked, isActive) = (true, false);
        bodyBg_OrvButton.clickCallback = null;
    }

    public override void Destroy()
    {
        base.Destroy();
        Game.StopCRs(showCRs);
        ObjectPooling.Despawn(this, CMP_NAME);
    }

    /// <summary>In seconds; places in the interface's world.</summary>
    public sealed class Config
    {
        public Vector2 startScale = new(0.35f);
        public float fadeInTime = 0.2f;
        public float fadeAwayTime = 0.2f;
        public float transTime = 0.3f;

        /// <summary>How high it rests above what was touched, besides its own height.</summary>
        public float finalYOffset = 0.1f;

        public float showingTime = 3;
    }
}
