/*
 * Starts a beam that damages one given monster when it has come down. The constructor sets up the
 * callbacks and then ends the effect, so the burst, the damage and the sparkles come from those
 * callbacks and not from ticks.
 */
namespace Emberway;

public sealed class LunarBeam : BattleEffect
{
    public LunarBeam(Player playerSource, int level, Vector2 position, Monster? monster, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectLunarBeam)
    {
        var data = Defs.lunarBeamData;
        // The monster may be null from the start or disappear while the beam descends; the burst
        // still shows, but no damage is dealt.
        var victim = new Living<Monster>(monster);
        Moonlight.Begin(GenEffectType.LunarBeam, position, () =>
        {
            Game.CreateGenEffect(position + Moonlight.burstOffset, GenEffectType.LunarBurst);
            victim.Value?.TakeDamage(GetDamageData(data.damageData, data.damageBase, data.damageGrowth), null);
        });
        for (var i = 0; i < Moonlight.Sparkles; i++)
            Game.DelayedInRun(() => Game.CreateGenEffect(Moonlight.SparkleNear(position), GenEffectType.LunarSparkle), Rng.Range(0, Moonlight.SparkleTime));
        Audio.PlaySequence(data.soundSequence);
        dead = true;
    }
}
