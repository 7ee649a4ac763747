/*
 * Brings down a monster's beam and tests the hero's distance on landing, not at the start. The
 * constructor registers that callback, scatters the sparkles over half a second and marks the
 * effect dead at once.
 */
namespace Emberway;

/// <summary>Strikes the hero who is still in its area when the beam has come down.</summary>
public sealed class MonsterLunarBeam : BattleEffect
{
    const float BeamHeight = 2.5f;

    public MonsterLunarBeam(Monster monsterSource, int level, DamageData baseDamageData, Vector2 position)
        : base(monsterSource, level, baseDamageData, SoundFXType.BattleEffectLunarBeam)
    {
        // The picture is raised by 2.5, while the burst and the hit test use the unraised
        // position.
        Moonlight.Begin(GenEffectType.MonsterLunarBeam, position.AddY(BeamHeight), () =>
        {
            Game.CreateGenEffect(position + Moonlight.burstOffset, GenEffectType.MonsterLunarBurst);
            // The radius comes from the base data as passed in, the damage from the final data of
            // this effect.
            if (Game.PlayerWithinRadius(position, baseDamageData.maximumRadius))
                Game.player.TakeDamage(finalDamageData!, null);
        });
        for (var i = 0; i < Moonlight.Sparkles; i++)
            Game.DelayedInRun(
                () => Game.CreateGenEffect(Moonlight.SparkleNear(position), GenEffectType.MonsterLunarSparkle),
                Rng.Range(0, Moonlight.SparkleTime)
            );
        Audio.PlaySequence(Defs.lunarBeamData.soundSequence);
        dead = true;
    }
}
