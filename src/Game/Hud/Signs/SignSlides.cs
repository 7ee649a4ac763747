using Emberway.Utils;

namespace Emberway;

/// <summary>Slides signs down from above the screen and up again.</summary>
static class SignSlides
{
    const float SHOW_SIGN_TIME = 0.3f;

    public static Routine SlideDown(Transform sign, float from, float to) => Slide(sign, from, to, UI.curves.transIn);

    /// <summary>Starts from the sign's current position.</summary>
    public static Routine SlideUp(Transform sign, float to) => Slide(sign, sign.LocalPosition.Y, to, UI.curves.transOut);

    static Routine Slide(Transform sign, float from, float to, Curve curve)
    {
        var place = sign.LocalPosition;
        return Game.StartCR(TweenRoutines.Move(sign, place with { Y = from }, place with { Y = to }, SHOW_SIGN_TIME, curve));
    }
}
