/*
 * Chooses the clip and palette row that the effect shows, and what follows when a clip ends. The
 * animator's onFinished links the stages: the start clip's end runs StartIdle, which plays the
 * idle clip, and with automatic removal the end of that calls Kill. Random clips go another way:
 * AddRandomClips registers them by name, and PlayClipIndex then plays them by that name.
 * StepPalette is driven by Tick, not by the clips.
 */
namespace Emberway;

/// <summary>The effect's clips.</summary>
public sealed partial class GenEffect
{
    int currentAnimPaletteIndex;
    float currentAnimShowTime;

    /// <summary>Plays one of the effect's three clips; without such a clip nothing changes.</summary>
    /// <param name="callback">Called at the end of every loop. Without a callback, an effect with automatic removal ends.</param>
    public void PlayAnim(string animationKey, Action? callback = null, float speedMultiplier = 1, bool forcePlay = false)
    {
        // With neither a callback nor automatic removal, onFinished keeps its value; after a start
        // clip, StartIdle therefore runs again at each idle loop.
        if (callback is not null)
            Sprite_OrvAnimator.onFinished = callback;
        else if (autoDisposeWhenFinished)
            Sprite_OrvAnimator.onFinished = killThis;
        Sprite_OrvAnimator.PlayAnimationName(animationKey, forcePlay, speedMultiplier, flipOnX, flipOnY);
    }

    void StartIdle()
    {
        OnStartIdle?.Invoke();
        PlayAnim(GenEffectDef.ANIM_IDLE, null, speedMultiplier);
    }

    public void SetDirection(GenEffectDirection direction)
    {
        Sprite_OrvAnimator.clips[GenEffectDef.ANIM_IDLE] = currentDef?.GetDirectionalClip(direction);
        PlayAnim(GenEffectDef.ANIM_IDLE);
    }

    /// <summary>Loads the effect's other clips, so that they can be played by name.</summary>
    public void AddRandomClips()
    {
        if (currentDef is not { randomClips.randomClips: { Count: > 0 } all })
            return;
        // Start, idle and end clips go too, so Kill finds no end clip unless a random one bears
        // its name.
        Sprite_OrvAnimator.ClearClips();
        foreach (var clip in all)
            Sprite_OrvAnimator.clips[clip.Name] = clip;
    }

    public void PlayClipIndex(int index, int alternatePalleteRow = -1, Action? onAnimationFinished = null, bool flipOnX = false, bool flipOnY = false)
    {
        if (currentDef is not { randomClips.randomClips: { Count: > 0 } all } def)
            return;
        if (def.randomClipPalette is { } own)
            Sprite_PaletteRenderer.SetPalette(own, alternatePalleteRow >= 0 ? alternatePalleteRow : def.randomClipVariant);
        else if (alternatePalleteRow >= 0)
            Sprite_PaletteRenderer.SetPalette(def.palette, alternatePalleteRow);
        // The index is clamped: of 5 clips, 9 plays the last and -1 the first.
        Sprite_OrvAnimator.PlayAnimationName(all[Math.Clamp(index, 0, all.Count - 1)].Name, true, 1, flipOnX, flipOnY);
        // A null callback also replaces killThis, so automatic removal no longer ends the effect.
        Sprite_OrvAnimator.onFinished = onAnimationFinished;
    }

    public void SetAlpha(float alpha) => Sprite_SpriteRenderer.Color = Shadow_SpriteRenderer.Color = Color.White.WithAlpha(alpha);

    void StepPalette(float dt)
    {
        // Rows climb to endAnimVariation and stay there: from 2 to 5 it shows 2, 3, 4, 5. Even a
        // long dt advances only one row.
        if (!currentDef!.useAnimPaletteShow || currentAnimPaletteIndex >= currentDef.endAnimVariation)
            return;
        currentAnimShowTime -= dt;
        if (currentAnimShowTime > 0)
            return;
        currentAnimShowTime = currentDef.animPaletteFrameTime;
        Sprite_PaletteRenderer.SetPalette(currentDef.palette, ++currentAnimPaletteIndex);
    }
}
