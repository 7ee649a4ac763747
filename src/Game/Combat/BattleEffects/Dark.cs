namespace Emberway;

/// <summary>Encloses the monsters around it, and hits all of them when it explodes, wherever they are by then.</summary>
public sealed class Dark : BattleEffect
{
    readonly List<Living<Monster>> _affectedMonsters = [];

    public Dark(Player playerSource, int level, Vector2 position, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial, SoundFXType.BattleEffectDark)
    {
        var data = Defs.darkData;
        var radius = data.damageData.minimumRadius + data.radiusGrowth * (level - 1);
        foreach (var monster in ActorFactory.currentOnScreenMonsters)
        {
            if (monster.IsAlive() && monster.CollidedWithMonster(position, radius))
                _affectedMonsters.Add(monster);
        }
        Audio.PlaySequence(data.soundSequence);
        Game.CreateGenEffect(position, GenEffectType.DarkBubble).finishedCallback = DarkFinished;
    }

    void DarkFinished()
    {
        dead = true;
        var data = Defs.darkData;
        foreach (var affected in _affectedMonsters)
        {
            if (affected.Value is not { } monster)
                continue;
            Game.CreateGenEffect(monster.Position.Vec2(), GenEffectType.DarkHitEffect, followTransform: monster.hitEffectTransform);
            monster.TakeDamage(GetDamageData(data.damageData, data.damageBase, data.damageGrowth), null);
        }
    }
}
