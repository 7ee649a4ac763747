/*
 * Picks random monsters from the screen and starts a separate enemy effect on each, all from the
 * constructor. Those effects deal the damage; this one stays until the highlight on the hero has
 * finished.
 */
namespace Emberway;

/// <summary>Strikes some of the monsters on the screen, each once.</summary>
public sealed class GrandFinaleWeaponSpecial : BattleEffect
{
    public GrandFinaleWeaponSpecial(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectGrandFinaleSpecial)
    {
        Game.CreateGenEffect(playerSource.Position, GenEffectType.GrandFinaleHighlight, followTransform: playerSource.Transform).finishedCallback = () =>
            dead = true;
        var data = Defs.grandFinaleWeaponSpecialData;
        foreach (var victim in PickVictims(data.numEnemiesBase, data.numEnemiesGrowth, level))
            Game.SpawnGrandFinaleEnemyEffect(playerSource, level, victim, fromWeaponSpecial);
        Audio.PlaySequence(Defs.grandFinaleData.soundSequence);
    }

    /// <summary>Chooses different monsters, as many as the level allows.</summary>
    internal static List<Monster> PickVictims(int numEnemiesBase, float numEnemiesGrowth, int level)
    {
        // ToList makes a copy, so shuffling doesn't reorder the shared list of monsters.
        var victims = ActorFactory.currentOnScreenMonsters.ToList();
        victims.Shuffle();
        // The cast drops fractions: base 3 and growth 0.5 at level 4 give 3 + (int)1.5 = 4. Take
        // copes with fewer monsters than that.
        return [.. victims.Take(numEnemiesBase + (int)(numEnemiesGrowth * (level - 1)))];
    }
}
