namespace Emberway;

/// <summary>Snakes that move underground to the nearest monsters, hold them and burst out under them.</summary>
public sealed class RisingSerpent : BattleEffect
{
    const int Snakes = 2;

    float castTime = Defs.risingSerpentData.spikeStrikeCastTime;

    public RisingSerpent(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectEarthSpike)
    {
        var start = Defs.risingSerpentData.spikeSpawnPos;
        var first = true;
        foreach (var (target, _) in ActorFactory.GetOnScreenMonstersClosestToPlayer(playerSource.Transform.Position, float.MaxValue).Take(Snakes))
        {
            var from = playerSource.Position + (first ? start with { X = -start.X } : start);
            Game.battleEffects.Add(new UndergroundSnake(playerSource, level, from, target, first, fromWeaponSpecial));
            first = false;
        }
        dead = first;
    }

    public override void Tick(float dt) => dead |= Game.DecrementTimer(ref castTime, dt);
}
