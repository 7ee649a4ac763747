namespace Emberway;

/// <summary>The rogue's super form: each tap throws a knife at the tapped place, and at the end every enemy is marked.</summary>
public sealed class RogueSuperAbility(Player player) : BattleSuperAbility(player, Defs.rogueSuperData)
{
    const float KnifeHeight = 0.5f;
    const float PushLoss = 0.2f;

    RawAttributeBonus? _agilityBonus;

    protected override void SuperActivated()
    {
        _agilityBonus = new RawAttributeBonus(Attrib.Agility, Grown(Defs.rogueAgilityBaseIncrease, Defs.rogueAgilityGrowthIncrease), 0, false);
        _player.AddRunBonus(_agilityBonus);
        Audio.PlaySequence(SoundSequenceType.AbilityRogueSuperActivated);
    }

    /// <summary>The remaining charge always pays for one more knife.</summary>
    public override void HandleTouch(Vector3 worldPosition)
    {
        base.HandleTouch(worldPosition);
        Audio.PlaySound(SoundFXType.AbilityRogueSuperProjectile);
        var from = _player.Position.AddY(KnifeHeight);
        ProjectileManager.CreateProjectile(
            ProjectileType.ShadowKnive,
            _player.GetLevel(),
            new Vector3(from, 0),
            _player,
            from.DirectionTo(worldPosition.Vec2())
        );
    }

    public override void SuperDeactivated()
    {
        base.SuperDeactivated();
        if (!_player.IsAlive())
            return;
        foreach (var monster in ActorFactory.currentOnScreenMonsters)
            Touch(monster);
        Audio.PlaySequence(SoundSequenceType.AbilityRogueSuperDeactivated);
        Game.DelayedInRun(CameraController.LargeScreenShake, Defs.rogueSuperFinishedCameraShakeDelay);
    }

    void Touch(Monster monster)
    {
        monster.AddStatusEffect(new StatusEffect(StatusEffectType.ShadowTouch, this, _player.GetLevel()));
        if (!monster.IsBoss)
            monster.AddForceToFromWithScalar(_player.Position, Game.Def.explosionForceStrength, Game.Def.explosionDeccel, PushLoss);
    }

    protected override void LetGo()
    {
        if (_agilityBonus is not null)
            _player.RemoveRunBonus(_agilityBonus);
        _agilityBonus = null;
    }
}
