/*
 * Shows the lightning at once and damages players around that point a moment later. The
 * constructor schedules the strike and ends the effect straight away; the delayed call still uses
 * its damage data.
 */
namespace Emberway;

/// <summary>Strikes where the hero was, after a delay in which the hero can move on.</summary>
public sealed class MonsterLightningBolt : BattleEffect
{
    const int MonstersRow = 2;
    const float StrikeDelay = 0.15f;

    public MonsterLightningBolt(Monster monsterSource, int level, Vector2 position, DamageData baseDamageData)
        : base(monsterSource, level, baseDamageData)
    {
        Lightning.Show(position, MonstersRow);
        // Has to come before the strike, which takes its radius from the widened data.
        Widen(finalDamageData!, Defs.enemyLightningBoltData.radiusGrowth);
        // If the caster is gone after the delay, the strike still happens, with null as its
        // caster.
        var caster = new Living<Monster>(monsterSource);
        Game.DelayedInRun(() => Strike(position, caster.Value), StrikeDelay);
        Audio.PlaySequence(Defs.lightningBoltData.soundSequence);
        dead = true;
    }

    void Strike(Vector2 position, Monster? caster)
    {
        Game.DamagePlayersInRadius(position, finalDamageData!.maximumRadius, caster, finalDamageData, () =>
            Game.player.PlayFullPaletteAnim(Game.Def.animPaletteDefs.shockAnim, 1)
        );
        Game.CreateGenEffect(position, GenEffectType.LightningScorch);
        Lightning.Shake();
    }
}
