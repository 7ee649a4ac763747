namespace Emberway;

/// <summary>Tombstones that rise in a row in front of the hero.</summary>
public sealed class Tombstone : BattleEffect
{
    public Tombstone(Player playerSource, int level, int numRuptures, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        LaneStrikes.Lay(playerSource, numRuptures, place =>
            Game.SpawnBattleEffect(BattleEffectType.TombstoneRupture, playerSource, level, new Vector3(place, 0))
        );
        Audio.PlaySequence(Defs.quakeData.soundSequence);
        dead = true;
    }
}
