namespace Emberway;

/// <summary>A row of sparks from one place to another that ends in a monster.</summary>
public sealed class ChainLightning : BattleEffect
{
    const float CHAIN_LIGHTNING_SPRITE_SIZE = 1.125f;

    readonly Living<Monster> _targetMonster;

    public ChainLightning(Player playerSource, int level, Vector2 startPosition, Vector2 endPosition, Monster? targetMonster, bool fromWeaponSpecial)
        : base(playerSource, level, fromWeaponSpecial)
    {
        _targetMonster = targetMonster;
        var direction = startPosition.DirectionTo(endPosition);
        Piece(GenEffectType.ChainLightningFront, endPosition, direction).finishedCallback = OnChainLightningFinished;
        if (targetMonster is not null)
            Game.CreateGenEffect(endPosition, GenEffectType.ChainLightningHit, followTransform: targetMonster.hitEffectTransform);
        var pieces = MathF.Ceiling(Vector2.Distance(startPosition, endPosition) / CHAIN_LIGHTNING_SPRITE_SIZE);
        for (var i = 1; i < pieces; i++)
            Piece(GenEffectType.ChainLightningMiddle, endPosition - direction * (i * CHAIN_LIGHTNING_SPRITE_SIZE), direction);
        Audio.PlaySound(SoundFXType.AbilityMageChainLightning);
        Audio.PlaySequence(Defs.chainLightningData.soundSequence);
    }

    static GenEffect Piece(GenEffectType type, Vector2 place, Vector2 direction)
    {
        var piece = Game.CreateGenEffect(place, type);
        piece.Transform.PointUp(direction);
        return piece;
    }

    void OnChainLightningFinished()
    {
        dead = true;
        if (_targetMonster.Value is not { } target || !target.IsAlive())
            return;
        var data = Defs.chainLightningData;
        target.TakeDamage(GetDamageData(data.damageData, data.damageBase, data.damageGrowth), null);
        Lightning.Twitch(target);
    }
}
