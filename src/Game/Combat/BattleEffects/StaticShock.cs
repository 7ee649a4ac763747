namespace Emberway;

/// <summary>One burst of sparks around the hero.</summary>
public sealed class StaticShock : BattleEffect
{
    readonly Living<GenEffect> _shockEffect;

    public StaticShock(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectStaticShock)
    {
        var data = Defs.staticShockData;
        _shockEffect = Game.CreateGenEffect(playerSource.Position, GenEffectType.StaticShock, followTransform: playerSource.Transform);
        Game.DamageMonstersInRadius(playerSource.Position, GetDamageData(data.damageData, data.damageBase, data.damageGrowth, data.radiusGrowth));
        Audio.PlaySequence(data.soundSequence);
    }

    public override void Tick(float dt) => dead = !_shockEffect.Exists;
}
