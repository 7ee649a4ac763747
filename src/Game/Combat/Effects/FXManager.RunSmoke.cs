/*
 * Makes the pool of dust puffs and shows one at each step. SpawnFXRunSmoke takes a free puff,
 * dresses it if its look differs, places it and plays its clip. The returned distance tells the
 * caller when to ask for the next one.
 */
namespace Emberway;

/// <summary>The puffs at running feet.</summary>
public static partial class FXManager
{
    /// <summary>
    /// A missing template throws here, before FXInit sets initialized, so the effects count as not
    /// ready.
    /// </summary>
    static FXRunSmoke[] MakeSmokes()
    {
        var template = EffectManager.GetEffectTemplate(EffectType.WalkPuff) ?? throw new ContentException("WalkPuff.xml", 0, "running feet stir up nothing");
        return [.. Enumerable.Range(0, kSmokeCapacity).Select(_ => MakeSmoke(template))];
    }

    static FXRunSmoke MakeSmoke(SceneObject template)
    {
        var puff = Scene.Instantiate(template, Vector3.Zero);
        var shown = puff.Find("puffAnimation")!;
        var smoke = new FXRunSmoke
        {
            gameObject = puff,
            animator = shown.Get<OrvAnimator>()!,
            spriteRenderer = shown.Get<SpriteRenderer>()!,
            paletteRenderer = shown.Get<PaletteRenderer>()!,
        };
        // The clips must be on the animator before SpawnFXRunSmoke can play one by its name.
        Game.Def.playerEffectsDef.AddClips(smoke.animator);
        puff.SetActive(false);
        return smoke;
    }

    /// <summary>Gives how far he runs until the next one; 0 when none was free.</summary>
    public static float SpawnFXRunSmoke(Vector3 Position, bool leftSide, bool playSoundEffect, FootStepType type = FootStepType.Dust, int paletteVariation = 0)
    {
        if (FXFindDead(FXSmokes) is not { } smoke)
            return 0;
        if (type != smoke.currentType || paletteVariation != smoke.currentPaletteVariation)
            Dress(smoke, type, paletteVariation);
        var step = smoke.currentEffect;
        // The offset is mirrored for the other foot: 0.2 puts the puff at +0.2 on the left side
        // and at -0.2 on the right.
        var aside = leftSide ? step.offsetPos.X : -step.offsetPos.X;
        FXRevive(smoke, new Vector3(Position.X + aside, Position.Y + step.offsetPos.Y, 0), step.playClip?.TotalTime ?? 0);
        // Must follow FXRevive, since the order is worked out from the puff's new place.
        smoke.spriteRenderer.SortingOrder = Game.GetSortOrderDepending(smoke.Transform);
        if (playSoundEffect)
            Audio.PlaySound(step.soundFX);
        if (step.playClip is { } clip)
        {
            // A reused animator may have stopped at any frame, so it is stopped before it plays
            // again.
            smoke.animator.Stop();
            smoke.animator.PlayAnimationName(clip.Name, true);
        }
        return step.spawnDist;
    }

    /// <summary>
    /// Stores the type and palette along with the look, as the next spawn compares them. The effect
    /// is set first because the palette sprite comes from it.
    /// </summary>
    static void Dress(FXRunSmoke smoke, FootStepType type, int paletteVariation)
    {
        smoke.currentEffect = Game.Def.playerEffectsDef.GetEffect(type);
        (smoke.currentType, smoke.currentPaletteVariation) = (type, paletteVariation);
        smoke.paletteRenderer.SetPalette(smoke.currentEffect.paletteSprite, paletteVariation);
    }
}
