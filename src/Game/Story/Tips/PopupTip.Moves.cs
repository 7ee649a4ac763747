namespace Emberway;

/// <summary>
/// The positions of the cutout, the dialog and the finger in the overlay's pixels, and their movements, which also run while the game is paused.
/// </summary>
public sealed partial class PopupTip
{
    /// <summary>How much the screen is dimmed: less during a run, where the hero and the next target must stay visible.</summary>
    static float Dimmed => Game.focus == GameFocus.AdventureMode ? 0.3f : 0.75f;

    /// <summary>The height of the top bar in interface pixels.</summary>
    const float TopBar = 30;

    /// <summary>The bounds between which the cutout moves.</summary>
    Bounds start;
    Bounds end;
    Vector2 dialogStart;
    Vector2 dialogEnd;
    Vector2 fingerStart;
    Vector2 fingerEnd;

    static Bounds FullScreen => Bounds.FromSize(Vector3.Zero, new Vector3(UI.cachedSize, 0));

    Vector2 ToLocal(Vector2 world) => Transform.InverseTransformPoint(new Vector3(world, 0)).Vec2();

    Bounds Target(PopupTipStage stage)
    {
        var world =
            stage.multiWorldBounds.Count > 0
                ? stage.multiWorldBounds[Math.Clamp(stage.curMultiWorldBoundsIndex, 0, stage.multiWorldBounds.Count - 1)]
                : stage.worldBounds;
        var size = world.Size.Vec2() / UI.RootScale + stage.boundsSizeOffset;
        return Bounds.FromSize(new Vector3(ToLocal(world.Center.Vec2()) + stage.boundsPosOffset, 0), new Vector3(Vector2.Max(size, Vector2.Zero), 0));
    }

    void SetCurrentDestinations()
    {
        var dialog = Bounds.FromSize(Vector3.Zero, new Vector3(IconContainer_UIWidget.Size, 0));
        var (reach, offset) = (end.Extents.Vec2() + dialog.Extents.Vec2() + curStage.dialogPosOffset, curStage.dialogPosOffset);
        var upright = curStage.tipStartPosition is TipPosition.Top or TipPosition.Bot;
        dialogStart = GetTransPosition(Edge(curStage.tipStartPosition), dialog) + (upright ? offset with { Y = 0 } : offset with { X = 0 });
        dialogEnd = curStage.tipStartPosition switch
        {
            TipPosition.Top => dialogStart with { Y = end.Center.Y + reach.Y },
            TipPosition.Bot => dialogStart with { Y = end.Center.Y - reach.Y },
            TipPosition.Left => dialogStart with { X = end.Center.X - reach.X },
            _ => dialogStart with { X = end.Center.X + reach.X },
        };
        // The target may be at the edge of the screen, but the note has to stay inside it.
        var room = Vector2.Max((UI.cachedSize - IconContainer_UIWidget.Size) / 2, Vector2.Zero);
        var otherSide = 2 * end.Center.Y - dialogEnd.Y;
        if (upright && Math.Abs(dialogEnd.Y) > room.Y && Math.Abs(otherSide) <= room.Y)
            dialogEnd.Y = otherSide;
        dialogEnd = Vector2.Clamp(dialogEnd, -room, room);
        // Neither the note nor the skip button on its edge should cover the top bar.
        var belowBar = room.Y - TopBar - HalfSkip;
        if (dialogEnd.Y > belowBar && belowBar - dialog.Extents.Y >= end.Max.Y)
            dialogEnd.Y = belowBar;
        if (curStage.useFinger)
        {
            var finger = Bounds.FromSize(Vector3.Zero, new Vector3(TutorialPointer_UISprite.Size, 0));
            var along = curStage.fingerStartPosition is TipPosition.Top or TipPosition.Bot
                ? curStage.fingerPosOffset with
                {
                    Y = 0,
                }
                : curStage.fingerPosOffset with
                {
                    X = 0,
                };
            fingerStart = GetTransPosition(Edge(curStage.fingerStartPosition), finger) + along;
        }
        FadeCutout();
        if (curStage.dontUseCutout)
            (end, dialogEnd) = (FullScreen, Vector2.Zero);
        IconContainer_T.LocalPosition = new Vector3(dialogStart, 0);
        PlaceSkip();
    }

    static UIPosition Edge(TipPosition position) =>
        position switch
        {
            TipPosition.Top => UIPosition.TopCenter,
            TipPosition.Bot => UIPosition.BottomCenter,
            TipPosition.Left => UIPosition.MidLeft,
            _ => UIPosition.MidRight,
        };

    /// <summary>Without a cutout the whole screen is dimmed.</summary>
    void FadeCutout()
    {
        var seen = curStage.dontUseCutout ? 0 : 1;
        StartMotion(Utils.TweenRoutines.Fade(DimBG_UISprite, DimBG_UISprite.Alpha, Dimmed * (1 - seen), CenterOnTime));
        StartMotion(Utils.TweenRoutines.Fade(CutoutGlow_UISprite, CutoutGlow_UISprite.Alpha, seen, CenterOnTime));
        StartMotion(Utils.TweenRoutines.Fade(CutoutSprite_UISprite, CutoutSprite_UISprite.Alpha, Dimmed * seen, CenterOnTime));
    }

    void FlipStartAndEndPoints()
    {
        (start, end) = (end, start);
        (dialogStart, dialogEnd) = (dialogEnd, dialogStart);
        (fingerStart, fingerEnd) = (fingerEnd, fingerStart);
    }

    void ShowCutout(Bounds window)
    {
        ClipPanel_UIPanel.Clip = new Vector4(window.Center.X, window.Center.Y, window.Size.X, window.Size.Y);
        CutoutGlow_T.LocalPosition = new Vector3(MathF.Round(window.Center.X), MathF.Round(window.Center.Y), 0);
        CutoutGlow_UISprite.SetSize(Math.Max(0, (int)window.Size.X + 4), Math.Max(0, (int)window.Size.Y + 4));
    }

    /// <summary>The movement runs faster while the player holds a finger on the screen.</summary>
    IEnumerator GoCR(float seconds, Curve curve, Action<float> show)
    {
        for (var t = 0f; t < 1; )
        {
            t = Math.Min(1, t + Clock.UnscaledDelta * speedMult / seconds);
            show(curve.Evaluate(t));
            yield return null;
        }
    }

    Curve ComingCurve => curStage.useHugeOvershoot ? UI.curves.hugeOverShoot : UI.curves.transIn;

    IEnumerator MoveCutoutCR()
    {
        var (from, to) = (start, end);
        yield return GoCR(2 * CenterOnTime, ComingCurve, way =>
            ShowCutout(new Bounds(from.Center + (to.Center - from.Center) * way, from.Extents + (to.Extents - from.Extents) * way))
        );
        ShowCutout(to);
    }

    IEnumerator MoveDialogCR()
    {
        var (from, to) = (dialogStart, dialogEnd);
        yield return GoCR(CenterOnTime, ComingCurve, way => IconContainer_T.LocalPosition = new Vector3(from + (to - from) * way, 0));
        IconContainer_T.LocalPosition = new Vector3(to, 0);
    }

    /// <summary>The cutout grows to the whole screen, and the dialog leaves the way it came.</summary>
    IEnumerator LeaveCR()
    {
        FlipStartAndEndPoints();
        end = FullScreen;
        StartMotion(MoveCutoutCR());
        if (dialogIsShowing)
            yield return MoveDialogCR();
    }
}
