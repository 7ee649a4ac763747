namespace Emberway;

/// <summary>A tap swings the weapon.</summary>
public sealed partial class Player
{
    const int GruntChance = 25;

    /// <summary>The two plain swings take turns, also from run to run.</summary>
    bool _weaponFlip;
    bool _isDoubleStriking;
    int _tripleStrikeSwingsLeft;

    public bool IsAttacking => _weaponColliderObject.ActiveSelf;

    public bool WeaponEnabled => _weaponColliderObject.ActiveInTree;

    /// <summary>The weapon's reach, chains, combo and special attack, as far as skills allow.</summary>
    void TakeUpWeapon()
    {
        var weapon = WeaponInst?.GearDef;
        if (weapon is not null)
            _weaponColliderData = DefManager.GetGlobalGearValues().GetWeaponColliderData(weapon.subtype);
        RefreshAttackChain();
        RefreshComboAttack();
        specialAttack.Init(SpecialAttackDefs.GetDefOfId(weapon?.specialAttackId ?? -1), this);
    }

    /// <param name="fromDoubleStrike">The second of two quick swings.</param>
    /// <param name="fromTripleStrike">One of the two that follow the first.</param>
    public void UseWeapon(bool fromDoubleStrike = false, bool fromEviscerate = false, bool fromTripleStrike = false, bool isFromAutoMode = false)
    {
        var follows = fromDoubleStrike || fromTripleStrike;
        if (!IsAlive() || IsSuperInIntroState() || onSection.OrNone()?.currentNode is null || InOutpost || !follows && !CanCancelAnimation("attack"))
            return;
        if (fromEviscerate)
            ClearWeaponColliderInfo();
        if (!CanSwing(follows, fromEviscerate))
        {
            Log.Debug($"COULDNT ATTACK BECAUSE IN ANIMATION:{CurrentAnimation}");
            return;
        }
        if (!follows)
            CheckForMultipleStrikeEffects();
        if (!follows && !fromEviscerate)
            BattleTriggers.TriggerTripped(TriggerType.OnAttack, this);
        ClearQueueAnimation();
        RollRelics();
        Swing(ChooseSwing(isFromAutoMode), fromEviscerate);
    }

    /// <param name="asAbility">It is an ability itself, and may come while another burns on.</param>
    bool CanSwing(bool follows, bool asAbility) =>
        state == PlayerState.Alive
        && (asAbility || _currentAbility is null or { canUseWeaponDuring: true })
        && (follows || asAbility || CurrentAnimation is not (ANIM_ATTACK or ANIM_ATTACK_2));

    string ChooseSwing(bool isFromAutoMode)
    {
        curAttackChainPhase = isFromAutoMode ? null : NextChainPhase();
        var plain = _weaponFlip ? ANIM_ATTACK : ANIM_ATTACK_2;
        _weaponFlip = !_weaponFlip;
        return curAttackChainPhase?.animation.ToString() ?? plain;
    }

    void Swing(string clip, bool fromEviscerate)
    {
        if (fromEviscerate)
            clip = ANIM_ATTACK;
        SetWeaponColliderInfo(clip, monster => WeaponDamageMonster(monster, null));
        swingClip = clip;
        weaponSwingId++;
        if (Weapon_GearWeapon.GearDef is { } weapon)
            Audio.PlaySound(weapon.attackSound);
        var quick = _isDoubleStriking || _tripleStrikeSwingsLeft > 0;
        PlayAnimation(clip, quick || fromEviscerate, SwingSpeed(clip));
        if (!quick)
            CheckAttackEffects();
        Audio.PlaySound(SoundFXType.BattleAttack);
        if (Utils.Random.PassesRandomRoll(GruntChance))
            Audio.PlaySound(SoundFXType.BattlePlayerGrunt);
        MadeNoise();
    }

    /// <summary>So fast that the clip takes as long as the attack. Empty hands keep the clip's own speed.</summary>
    float SwingSpeed(string clip)
    {
        var ofChain = curAttackChainPhase is { animation: not (PlayerAnimations.Attack or PlayerAnimations.attack_2) };
        var time = ofChain ? GetAttackChainTime(attributes, curAttackChainPhase!.targetAnimTime) : GetAttackTime(attributes, WeaponInst);
        var speed = time > 0 ? (Body_OrvAnimator.GetClip(clip)?.TotalTime ?? time) / time : 1;
        if (_isDoubleStriking)
            speed *= 2;
        return _tripleStrikeSwingsLeft > 0 ? speed * 3 : speed;
    }

    public void CheckForMultipleStrikeEffects()
    {
        if (!_isDoubleStriking && Utils.Random.PassesRandomRoll((int)GetAttributeValue(Attrib.DoubleStrikeChance)))
            _isDoubleStriking = true;
        else if (_tripleStrikeSwingsLeft == 0 && Utils.Random.PassesRandomRoll((int)GetAttributeValue(Attrib.TripleStrikeChance)))
            _tripleStrikeSwingsLeft = 2;
    }

    /// <summary>True when another swing has followed at once. Swings of a chain end so too, or a weapon without plain ones would stay quick for ever.</summary>
    bool FinishSwing()
    {
        if (HasAttribVal(Attrib.Anticipation))
            ResetAnticipationTimer();
        RemoveStatusEffectType(StatusEffectType.Ragnarok);
        RemoveStatusEffectType(StatusEffectType.Purifier);
        if (_isDoubleStriking)
        {
            UseWeapon(fromDoubleStrike: true);
            _isDoubleStriking = false;
            return Body_OrvAnimator.IsPlaying;
        }
        if (_tripleStrikeSwingsLeft > 0)
        {
            UseWeapon(fromTripleStrike: true);
            _tripleStrikeSwingsLeft--;
            return Body_OrvAnimator.IsPlaying;
        }
        if (Utils.Random.PassesRandomRoll(GetAttributeValue(Attrib.RandomProjectileChanceOnMelee)))
            ShootRandomProjectile();
        return false;
    }

    /// <summary>Whether a swing, a guard or a tool may cancel the present clip.</summary>
    public bool CanCancelAnimation(string from) =>
        _characterClass == CharacterClass.Mage && IsSuperActive()
        || CurrentAnimation
            is ANIM_ATTACK
                or ANIM_ATTACK_2
                or ANIM_CHEER
                or ANIM_DODGE
                or "FrontIdle"
                or ANIM_IDLE
                or "move_lanes"
                or "move_lanes_2"
                or ANIM_RUN
                or ANIM_GUARD;

    /// <summary>The weapon's clip has come to the frame that hits.</summary>
    public void UseAttack()
    {
        if (GetFirstStatusEffectOfType(StatusEffectType.Slash) is { } slash)
        {
            Shoot(ProjectileType.Slash, slash.level);
            this.PlayWeaponPaletteAnim(Game.Def.animPaletteDefs.blueAnim, 1);
        }
        MadeNoise();
    }
}
