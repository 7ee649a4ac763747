/*
 * Finishes in its constructor: it picks victims by level, starts one growth effect on each, plays
 * its sounds and marks itself dead before returning.
 */
namespace Emberway;

/// <summary>Roots break out under some of the monsters on the screen.</summary>
public sealed class WildGrowthWeaponSpecial : BattleEffect
{
    public WildGrowthWeaponSpecial(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        var data = Defs.wildGrowthWeaponSpecialData;
        var victims = GrandFinaleWeaponSpecial.PickVictims(data.numEnemiesBase, data.numEnemiesGrowth, level);
        foreach (var victim in victims)
            Game.SpawnWildGrowthEnemyEffect(playerSource, level, victim, fromWeaponSpecial);
        // The rupture needs a victim, but the sequence below plays even when none was picked.
        if (victims.Count > 0)
            Audio.PlaySound(SoundFXType.BattleEffectEarthRupture);
        Audio.PlaySequence(data.soundSequence);
        dead = true;
    }
}
