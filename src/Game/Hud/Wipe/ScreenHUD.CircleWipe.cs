using Emberway.Utils;

namespace Emberway;

/// <summary>
/// A transition between scenes: a circle closes around the hero, the scene changes while the screen is dark, and the circle opens again.
/// </summary>
public sealed partial class ScreenHUD
{
    const float BlackTime = 0.5f;
    const float BarFade = 0.3f;

    UITexture CircleWipe_UITexture = null!;
    UITexTransformer CircleWipe_UITexTransformer = null!;
    UISprite BlackSquare_UISprite = null!;
    UISprite EmberFadeIn_UISprite = null!;

    /// <summary>The position in the interface on which the screen last closed.</summary>
    public static Vector3 lastCircleZoomPosition;

    /// <summary>The next transition closes around the transform below instead of the hero.</summary>
    public static bool overrideCircleWipePosition;
    public static Transform? overridenCircleWipeWorldTransform;

    public void SetCircleColor(Color color)
    {
        CircleWipe_UITexture.Color = color.WithAlpha(CircleWipe_UITexture.Alpha);
        BlackSquare_UISprite.Color = color.WithAlpha(BlackSquare_UISprite.Alpha);
    }

    static Vector3 WipeCentre =>
        UI.WorldToUI(
            overrideCircleWipePosition && overridenCircleWipeWorldTransform.Exists()
                ? overridenCircleWipeWorldTransform.Position
                : new Vector3(Game.player.Position, 0).ModY(0.6f)
        );

    void CentreCircle()
    {
        lastCircleZoomPosition = WipeCentre;
        CircleWipe_UITexture.Transform.Position = lastCircleZoomPosition;
    }

    public Routine CircleInCR(float delay)
    {
        topInfoBar?.Fade(1, 0, BarFade);
        BlackSquare_UISprite.Object.SetActive(false);
        CircleWipe_UITexture.Object.SetActive(true);
        return CircleWipe_UITexTransformer.ZoomIn(delay);
    }

    public Routine CircleOutCR(float delay) => CircleWipe_UITexTransformer.ZoomOut(delay);

    /// <summary>Leaves the screen dark; the caller has to open it again.</summary>
    /// <param name="showEmber">An ember appears where the hero disappears.</param>
    public IEnumerator CircleWipeHalfCR(Action? fullyFadedAction, bool showEmber)
    {
        CentreCircle();
        overrideCircleWipePosition = false;
        yield return CircleInCR(0);
        BlackSquare_UISprite.Object.SetActive(true);
        if (showEmber)
            LightEmber(BlackTime);
        yield return TweenRoutines.Fade(BlackSquare_UISprite, 0, 1, BlackTime);
        Game.SceneCleanup();
        fullyFadedAction?.Invoke();
    }

    /// <summary>True during the transition. Objects on the road don't react to the hero then.</summary>
    public bool InCircleWipe => CircleWipe_UITexTransformer.scaledAmount > 0 || BlackSquare_UISprite.Object.ActiveSelf;

    public IEnumerator CircleWipeFullCR(Action? fullyFadedAction, bool showEmber)
    {
        yield return CircleWipeHalfCR(fullyFadedAction, showEmber);
        var follow = overrideCircleWipePosition ? Routines.Start(FollowCR(), Object) : null;
        if (showEmber)
            Routines.Start(TweenRoutines.Fade(EmberFadeIn_UISprite, 1, 0, BlackTime), Object);
        yield return TweenRoutines.Fade(BlackSquare_UISprite, 1, 0, BlackTime);
        BlackSquare_UISprite.Object.SetActive(false);
        EmberFadeIn_UISprite.Object.SetActive(false);
        yield return CircleOutCR(0);
        follow?.Stop();
        topInfoBar?.Fade(0, 1, BarFade);
    }

    /// <summary>Keeps the circle on its target, because a scene moves its figures and the camera only after the action.</summary>
    IEnumerator FollowCR()
    {
        while (true)
        {
            CentreCircle();
            yield return null;
        }
    }

    void OpenPicture()
    {
        hideDamageFlasher = false;
        UI.SetMaxDimensions(BlackSquare_UISprite);
        CircleWipe_UITexTransformer.scaledAmount = 0;
        CircleWipe_UITexture.Object.SetActive(false);
        BlackSquare_UISprite.Object.SetActive(false);
        BlackSquare_UISprite.Alpha = 0;
        DisplayPlayerTex_UITexture.Object.SetActive(false);
        EmberFadeIn_UISprite.Object.SetActive(false);
        SetCircleColor(Color.Black);
    }
}
