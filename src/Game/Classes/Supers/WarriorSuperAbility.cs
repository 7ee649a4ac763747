namespace Emberway;

/// <summary>The warrior's super form: the hero takes less damage, each tap strikes, and the form ends with a strike on the ground.</summary>
public sealed class WarriorSuperAbility(Player player) : BattleSuperAbility(player, Defs.warriorSuperData)
{
    RawAttributeBonus? _defenseBonus;
    DamageData _attackDamageData = new();

    protected override void SuperActivated()
    {
        Audio.PlaySound(SoundFXType.AbilityWarriorSpiritOfFury);
        _defenseBonus = new RawAttributeBonus(Attrib.Defense, Grown(Defs.warriorDefenseBaseBonus, Defs.warriorDefenseGrowthBonus), 0, false);
        _player.AddRunBonus(_defenseBonus);
        _attackDamageData = CreateDamage(Defs.warriorAttackDamageData, Grown(Defs.warriorAttackDamageBase, Defs.warriorAttackDamageGrowth));
    }

    DamageData CreateDamage(DamageData model, float amount)
    {
        var damage = model.Clone();
        (damage.amount, damage.source) = (amount, _player);
        return damage;
    }

    public override void HandleTouch(Vector3 worldPosition)
    {
        var (clip, colliders) = Utils.Random.Bool()
            ? (SuperAnimationRefs.ANIM_ATTACK, PlayerSuperAnimations.WarriorAttack)
            : (SuperAnimationRefs.ANIM_ATTACK_2, PlayerSuperAnimations.WarriorAttack2);
        var time = _player.Super_OrvAnimator.GetClip(clip)?.TotalTime ?? 0;
        _player.SetSuperAbilityColliderInfo(colliders, monster => monster.TakeDamage(_attackDamageData.Clone(), null));
        _player.PlaySuperAnimation(clip, Defs.warriorAttackAnimationTime > 0 && time > 0 ? time / Defs.warriorAttackAnimationTime : 1);
        Audio.PlaySound(SoundFXType.AbilityWarriorSuperAttack);
        UseSuperCharge(_superAbilityData.chargePerUse);
        if (Utils.Random.PassesRandomRoll(_player.GetAttributeValue(Attrib.FuryAxesOnAttackChance)))
            ProjectileManager.CreateProjectile(ProjectileType.FuryAxe, _player.GetLevel(), new Vector3(_player.CenterPos, 0), _player, Vector2.UnitY);
    }

    public override void SuperDeactivated()
    {
        base.SuperDeactivated();
        Audio.PlaySequence(SoundSequenceType.AbilityWarriorSuperDeactivated);
    }

    protected override void LetGo()
    {
        _player.ClearWeaponColliderInfo();
        if (_defenseBonus is not null)
            _player.RemoveRunBonus(_defenseBonus);
        _defenseBonus = null;
    }

    protected override void PlayExtraOutroEndEffects()
    {
        Game.DamageMonstersInRadius(
            _player.Position,
            CreateDamage(Defs.warriorSmashDamageData, Grown(Defs.warriorSmashDamageBase, Defs.warriorSmashDamageGrowth))
        );
        CameraController.LargeScreenShake();
    }
}
