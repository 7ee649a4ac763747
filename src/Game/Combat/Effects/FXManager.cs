using System.Numerics;

namespace Emberway;

/// <summary>Texts and numbers that fly up in a fight, and the dust of running feet.</summary>
public static partial class FXManager
{
    public static void Tick(float dt) { }

    /// <summary>Gives how far he runs until the next one.</summary>
    public static float SpawnFXRunSmoke(Vector3 position, bool leftSide, bool playSoundEffect, FootStepType type = FootStepType.Dust, int paletteVariation = 0)
    {
        var step = Game.Def.playerEffectsDef.GetEffect(type);
        if (playSoundEffect)
            Audio.PlaySound(step.soundFX);
        return step.spawnDist;
    }
}
