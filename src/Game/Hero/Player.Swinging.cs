namespace Emberway;

/// <summary>Swinging the weapon by a tap.</summary>
public sealed partial class Player
{
    const int GruntChance = 25;

    /// <summary>The two plain swings alternate, also across runs.</summary>
    bool _weaponFlip;
    bool _isDoubleStriking;
    int _tripleStrikeSwingsLeft;

    public bool IsAttacking => _weaponColliderObject.ActiveSelf;

    public bool WeaponEnabled => _weaponColliderObject.ActiveInTree;

    /// <summary>Sets up the weapon's range, chains, combo and special attack, depending on the hero's skills.</summary>
    void TakeUpWeapon()
    {
        var weapon = WeaponInst?.GearDef;
        if (weapon is not null)
            _weaponColliderData = DefManager.GetGlobalGearValues().GetWeaponColliderData(weapon.subtype);
        RefreshAttackChain();
        RefreshComboAttack();
        specialAttack.Init(SpecialAttackDefs.GetDefOfId(weapon?.specialAttackId ?? -1), this);
        if (UI.IsInHud())
            ScreenHUD.instance!.ShowWeapon();
    }

    /// <param name="fromDoubleStrike">This is the second of two quick swings.</param>
    /// <param name="fromTripleStrike">This is one of the two swings that follow the first.</param>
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

    /// <param name="asAbility">The swing is an ability itself, and may start while another one is active.</param>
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

    /// <summary>The clip's speed, so that it lasts as long as the attack. Without a weapon the clip keeps its own speed.</summary>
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

    /// <summary>
    /// Returns true when another swing has followed at once. Swings of a chain end here too; otherwise a weapon without plain swings would keep the
    /// increased speed.
    /// </summary>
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

    /// <summary>Whether a swing, a guard or a tool may interrupt the current clip.</summary>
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

    /// <summary>Called at the frame of the clip at which the weapon hits.</summary>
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
