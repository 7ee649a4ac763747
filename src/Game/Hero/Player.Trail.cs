/*
 * Keeps the look of the ground under the hero. SetTrailType picks the effect for a type of ground
 * and sets up the feet, and StirUpGround adds up the distance run and spawns smoke by the type and
 * variant stored there.
 */
namespace Emberway;

/// <summary>Footprints, dust and other effects of the ground.</summary>
public sealed partial class Player
{
    public FootStepType footStepType;
    int footStepVariant;
    FootstepEffect? footStepEffect;
    bool leftFoot;
    float curSmokePuffDist;
    float nextSpawnDist;
    public bool playFootStepSFX = true;

    /// <summary>Nothing changes when the ground is of the same type as before.</summary>
    public void SetTrailType(FootStepType newType, int footStepPaletteVariant)
    {
        if (newType == footStepType)
            return;
        footStepType = newType;
        footStepVariant = footStepPaletteVariant;
        footStepEffect = Game.Def.playerEffectsDef.GetEffect(newType);
        footStepEffect.AddClips(FootEffectFG_OrvAnimator);
        FootEffectFG_PaletteRenderer.SetPalette(footStepEffect.paletteSprite, footStepPaletteVariant);
        // Ground that covers the feet replaces the shadow with the foreground effect; only then
        // are the running clip and the two entry effects needed.
        var covers = footStepEffect.CoversFeet;
        ShowShadow(!covers);
        FootEffectFG_T.Object.SetActive(covers);
        FootEffectBG_T.Object.SetActive(false);
        if (!covers)
            return;
        FootEffectFG_OrvAnimator.PlayAnimationName(footStepEffect.running!.Name);
        var place = Position.AddY(footStepEffect.onEnterYOffset);
        Game.CreateGenEffect(place, footStepEffect.onEnterBG, footStepPaletteVariant);
        Game.CreateGenEffect(place, footStepEffect.onEnterFG, footStepPaletteVariant);
    }

    void StirUpGround(float travelled)
    {
        if (footStepType == FootStepType.None)
            return;
        curSmokePuffDist += travelled;
        if (curSmokePuffDist < nextSpawnDist)
            return;
        // The surplus is dropped: with a nextSpawnDist of 1.5 and steps of 0.6, the third step
        // reaches 1.8, spawns smoke and starts again from 0.
        curSmokePuffDist = 0;
        leftFoot = !leftFoot;
        nextSpawnDist = FXManager.SpawnFXRunSmoke(Transform.Position, leftFoot, playFootStepSFX, footStepType, footStepVariant);
    }
}
