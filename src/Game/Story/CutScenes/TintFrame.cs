/*
 * Moves a figure's colour to tint over time in PerformAction, or at once in ForceEnd. Both choose
 * one target in the same order: the camera's whole world, the displayed hero, a flashing palette
 * renderer, an interface sprite, then a plain renderer. The cache keeps the last flash and tint
 * colours, which link successive frames of a figure.
 */
using Emberway.Utils;

namespace Emberway;

/// <summary>Tints the figure or makes it flash; for a camera rig it tints the whole world.</summary>
public class TintFrame() : CutSceneKeyFrame(CutsceneKeyFrameType.ColorTint)
{
    const float AtOnce = 0.001f;

    public Color tint = Color.White;
    public Curve? curve;

    /// <summary>Adds the colour to the figure instead of multiplying with it.</summary>
    public bool flashInstead;

    public override void PerformAction(CutSceneComponentCache? cache)
    {
        if (cache is null)
            return;
        if (cache.cutsceneObjectDef.type == CutSceneObjectType.Camera)
        {
            Game.GlobalColorChange(tint, duration);
            return;
        }
        // The hero is flashed even when flashInstead is false. The tweens start from the
        // remembered colour, not from the one currently shown.
        if (cache.displayPlayer is { } hero)
            hero.FlashPlayer(cache.lastFlashColor.ToVector(), tint.ToVector(), duration, curve);
        else if (Flashes(cache) is { } palette)
            TweenRoutines.FlashRenderer(palette, cache.lastFlashColor, tint, duration, curve);
        else if (cache.uiSprite is { } sprite)
            Game.StartRunCR(TweenRoutines.Tint(sprite, cache.lastTintColor, tint, duration, curve));
        else if (cache.renderer is { } renderer)
            Game.StartRunCR(TweenRoutines.Tint(renderer, cache.lastTintColor, tint, duration, curve));
        // Stored when the tween starts, not when it ends, so the next frame begins at this frame's
        // target: after a red frame, a white one runs from red to white.
        Remember(cache);
    }

    /// <summary>
    /// Null without a palette renderer, even if flashInstead is set; the figure is then tinted
    /// instead.
    /// </summary>
    PaletteRenderer? Flashes(CutSceneComponentCache cache) => flashInstead ? cache.paletteRenderer : null;

    /// <summary>
    /// The test must match the choice of target in PerformAction and ForceEnd, or the next frame
    /// would start from the wrong one of the two colours.
    /// </summary>
    void Remember(CutSceneComponentCache cache)
    {
        if (cache.displayPlayer is not null || Flashes(cache) is not null)
            cache.lastFlashColor = tint;
        else
            cache.lastTintColor = tint;
    }

    public override void ForceEnd(CutSceneComponentCache? cache)
    {
        if (cache is null)
            return;
        // The world's colour is not kept in the cache, so this branch returns before Remember.
        if (cache.cutsceneObjectDef.type == CutSceneObjectType.Camera)
        {
            Game.GlobalColorChange(tint, AtOnce);
            return;
        }
        if (cache.displayPlayer is { } hero)
            hero.ApplyColorOffset(tint.ToVector());
        else if (Flashes(cache) is { } palette)
            palette.ApplyColorOffset(tint.ToVector());
        else if (cache.uiSprite is { } sprite)
            sprite.Color = tint;
        else if (cache.renderer is { } renderer)
            renderer.Color = tint;
        Remember(cache);
    }
}
