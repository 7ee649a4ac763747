namespace Emberway;

/// <summary>The road breaks open in front of the hero. Each rupture is an effect of its own.</summary>
public sealed class Quake : BattleEffect
{
    public Quake(Player playerSource, int level, int numRuptures, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        LaneStrikes.Lay(playerSource, numRuptures, place => Game.SpawnBattleEffect(BattleEffectType.EarthRupture, playerSource, level, new Vector3(place, 0)));
        Audio.PlaySequence(Defs.quakeData.soundSequence);
        dead = true;
    }
}
