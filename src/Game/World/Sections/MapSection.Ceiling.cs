/*
 * Fades the ceiling's tile map in or out over several frames by changing its alpha. FadeCeiling
 * replaces a running fade, while FadeCeilingAwayCR hands its routine to the caller to run.
 */
namespace Emberway;

public sealed partial class MapSection
{
    /// <summary>
    /// Lies below every valid alpha, so that 0 can still be passed as a real target.
    /// </summary>
    const float NoOverride = -1;

    Routine? ceilingFade;

    public void FadeCeiling(bool fadeIn)
    {
        if (!ceilingTileMap.Exists())
            return;
        ceilingFaded = fadeIn;
        // Two fades at once would overwrite each other's alpha in every frame.
        Game.StopCR(ref ceilingFade);
        ceilingFade = Routines.Start(FadeCeilingCR(fadeIn, NoOverride), Object);
    }

    /// <summary>Fades the ceiling out completely.</summary>
    public IEnumerator FadeCeilingAwayCR() => ceilingTileMap.Exists() ? FadeCeilingCR(false, 0) : Enumerable.Empty<object>().GetEnumerator();

    IEnumerator FadeCeilingCR(bool fadeIn, float endAlphaOverride)
    {
        var from = fadeIn ? ceilingTileMap!.Color.A : 1;
        var to = fadeIn ? 1 : ceilingFadeAlpha;
        if (endAlphaOverride > NoOverride)
            to = endAlphaOverride;
        var duration = Game.Def.ceilingFadeTime;
        for (var elapsed = 0f; elapsed < duration; )
        {
            elapsed += Game.dt;
            // The last frame usually passes the duration; clamping makes the curve end at exactly
            // 1.
            var t = Game.Def.curves.gameOverZoomIn.Evaluate(Math.Clamp(elapsed / duration, 0, 1));
            ceilingTileMap!.Color = ceilingTileMap.Color.WithAlpha(from + (to - from) * t);
            yield return null;
        }
    }
}
