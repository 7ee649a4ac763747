namespace Emberway;

/// <summary>A light around the hero that burns nearby enemies and restores ability points.</summary>
public sealed class BrillianceMantle : BattleEffect
{
    public BrillianceMantle(Player playerSource, int level, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        var data = Defs.brillianceMantleData;
        Game.CreateGenEffect(playerSource.Position, GenEffectType.BrillianceMantle, followTransform: playerSource.Transform).finishedCallback = () =>
            dead = true;
        Game.DamageMonstersInRadius(playerSource.Position, GetDamageData(data.damageData, data.damageBase, data.damageGrowth, data.radiusGrowth));
        playerSource.ModifyAP(playerSource.GetMaxAP() * data.apGainPercent / 100, playGainEffect: true, showNegativeDmgNumber: false, showNumber: true);
        Audio.PlaySequence(data.soundSequence);
    }
}
