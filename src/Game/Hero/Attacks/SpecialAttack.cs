/*
 * Runs the hero's held special attack from charge to release. StartHoldingSpecial enters the first
 * phase, Tick gathers time and moves on phase by phase, and EndHoldingSpecial launches what the
 * reached phase holds, at a level that grows with the phases filled. Two flags carry the state:
 * while charging active is set alone, during a release stoppedSpecial is set as well, and
 * EndRelease or ResetSpecial clears both. Init must come before charging or ticking, since it
 * supplies the def and the player.
 */
namespace Emberway;

/// <summary>The special attack: it charges phase by phase while a touch is held, and is released when the touch ends.</summary>
public sealed class SpecialAttack : Component
{
    public const int SOULKEEPER_DEF_ID = 8;
    public const int HARVESTOR_DEF_ID = 27;
    /// <summary>
    /// Measured in holdTime, so a faster charge gets there sooner and a reset of holdTime starts it
    /// over.
    /// </summary>
    const float SuperchargeTime = 25;

    public Transform SpecialAttack_T = null!;
    public Transform SpecialAttackFG_T = null!;
    public Transform SpecialAttackBG_T = null!;
    public SpriteRenderer SpecialAttackFG_SpriteRenderer = null!;
    public SpriteRenderer SpecialAttackBG_SpriteRenderer = null!;
    public PaletteRenderer SpecialAttackFG_PaletteRenderer = null!;
    public PaletteRenderer SpecialAttackBG_PaletteRenderer = null!;
    public OrvAnimator SpecialAttackFG_OrvAnimator = null!;
    public OrvAnimator SpecialAttackBG_OrvAnimator = null!;

    public SpecialAttackDef? currentDef;
    Player _player = null!;

    /// <summary>True while charging, and until the release's effect has ended.</summary>
    public bool active;

    /// <summary>True while the touch is held.</summary>
    public bool inAction;

    /// <summary>Seconds in the present phase; a hit on the hero resets it.</summary>
    public float holdTime;
    public SpecialAttackPhase? currentSpecialAttackPhase;
    public int currentPhaseIndex;

    /// <summary>The attack was released, or is blocked until the next reset.</summary>
    public bool stoppedSpecial;
    public float totalChargeUpTime;
    /// <summary>
    /// Unlike holdTime this runs on across phases and past totalChargeUpTime, which is why
    /// ChargeRatio clamps it.
    /// </summary>
    public float currentTotalHoldTime;

    public event Action? onChargeStarted;
    public event Action? onChargeEnded;

    /// <summary>A special with a single phase is always charged.</summary>
    public float ChargeRatio =>
        totalChargeUpTime > 0 ? Math.Clamp(currentTotalHoldTime / totalChargeUpTime, 0, 1)
        : active ? 1
        : 0;

    int PhaseCount => currentDef?.phases.Length ?? 0;

    public bool OnMaxPhase() => currentPhaseIndex + 1 == PhaseCount;

    /// <summary>
    /// Keeps the charging sound looping until the last phase, the release or a reset. With a single
    /// phase it is false from the start.
    /// </summary>
    bool IsActivelyCharging(float runningTime) => currentPhaseIndex < PhaseCount - 1 && active && !stoppedSpecial;

    protected override void OnCreate()
    {
        InstaFinderUtils.BindAll(this, Object);
        SpecialAttackFG_PaletteRenderer.Init();
        SpecialAttackBG_PaletteRenderer.Init();
        AddClips();
    }

    public void Init(SpecialAttackDef? def, Player player)
    {
        (currentDef, _player) = (def, player);
        // The last phase leads to no other, so its time is left out: phase times of 1, 2 and 5
        // give 3, and 1.5 gathered seconds make a ChargeRatio of 0.5. A single phase or no def
        // gives 0, which ChargeRatio handles apart to avoid dividing by zero.
        totalChargeUpTime = def?.phases.SkipLast(1).Sum(phase => phase.phaseTime) ?? 0;
        var palette = Game.Def.specialAttackDefs.animRefs?.paletteSprite;
        SpecialAttackFG_PaletteRenderer.SetPalette(palette, 0);
        SpecialAttackBG_PaletteRenderer.SetPalette(palette, 0);
        ResetSpecial();
    }

    public void StartHoldingSpecial()
    {
        // active stays true while a release's effect plays, so a new charge waits for EndRelease.
        // The list pattern refuses a def without phases as well as a null def. A popup blocks
        // charging unless TeachesToCharge is set.
        if (
            active
            || stoppedSpecial
            || currentDef is not { phases: [var first, ..] }
            || Game.state != GameState.Playing
            || UI.IsShowingPopup() && !PopupTip.TeachesToCharge
        )
            return;
        // Set before the sound starts, because its loop condition reads active.
        active = inAction = true;
        holdTime = currentTotalHoldTime = 0;
        Enter(0, first);
        Audio.PlaySound(
            SoundFXType.BattleSpecialAttackCharge,
            pDelta: Game.Def.chargeSoundPitchDelta,
            loopCondition: IsActivelyCharging,
            worldSoundSource: _player.Transform
        );
        onChargeStarted?.Invoke();
    }

    void Enter(int index, SpecialAttackPhase phase)
    {
        (currentPhaseIndex, currentSpecialAttackPhase) = (index, phase);
        PlayAnimation(phase.animationLvl);
    }

    public void Tick(float dt)
    {
        SpecialAttackFG_SpriteRenderer.SortingOrder = _player.playerSortOrder + Player.EFFECT_FG_SORT_ORDER;
        SpecialAttackBG_SpriteRenderer.SortingOrder = _player.playerSortOrder + Player.EFFECT_BG_SORT_ORDER;
        // Has to run before the return below: during a release stoppedSpecial is true, and the
        // timer would otherwise stand still.
        TickRelease(dt);
        if (!active || stoppedSpecial)
            return;
        // The attribute is a percentage: 100 doubles the charging speed.
        var gathered = (1 + _player.GetAttributeValue(Attrib.ChargeSpecialIncrease) / 100) * dt;
        holdTime += gathered;
        currentTotalHoldTime += gathered;
        // At most one phase fills per tick. In the last phase holdTime is no longer compared with
        // phaseTime and keeps growing, which lets it reach SuperchargeTime.
        if (!OnMaxPhase() && holdTime > currentSpecialAttackPhase!.phaseTime)
            FillPhase();
        else if (holdTime >= SuperchargeTime && !PlayerManager.playerAchievements.achieveDic.ContainsKey((int)Achieve.Supercharged))
            PlayerManager.playerAchievements.ModProgress(Achieve.Supercharged, 1);
    }

    void FillPhase()
    {
        // Time beyond phaseTime is dropped: 1.02 gathered for a phase of 1 second starts the next
        // one at 0, not 0.02.
        holdTime = 0;
        Enter(currentPhaseIndex + 1, currentDef!.phases[currentPhaseIndex + 1]);
        // Enter has already moved the index on, so OnMaxPhase speaks of the new phase.
        Audio.PlaySound(OnMaxPhase() ? SoundFXType.BattleSpecialAttackMaxed : SoundFXType.BattleSpecialAttackSegmentFull);
    }

    public void ResetSpecial()
    {
        stoppedSpecial = active = inAction = false;
        holdTime = currentTotalHoldTime = releaseTime = 0;
        currentPhaseIndex = 0;
        // Without a def or phases this becomes null, and EndHoldingSpecial then does nothing.
        currentSpecialAttackPhase = currentDef?.phases.FirstOrDefault();
        SpecialAttackFG_OrvAnimator.Stop();
        SpecialAttackBG_OrvAnimator.Stop();
        ShowLayers(front: false, back: false);
    }

    void ShowLayers(bool front, bool back)
    {
        SpecialAttackFG_T.Object.SetActive(front);
        SpecialAttackBG_T.Object.SetActive(back);
    }

    // The effects around the hero: a layer in front and one behind.

    const string End = "END";

    /// <summary>After this time a new charge may begin, even if the release's effect is still playing.</summary>
    const float LongestRelease = 1;

    float releaseTime;

    static string AnimIntroName(int phase) => $"ANIM_PHASE_{phase}_INTRO";

    static string AnimLoopName(int phase) => $"ANIM_PHASE_{phase}_LOOP";

    void AddClips()
    {
        if (Game.Def.specialAttackDefs.animRefs is not { } refs)
            return;
        ChargeAnimSequenceRef[] phases = [refs.phase1, refs.phase2, refs.phase3, refs.phase4];
        for (var i = 0; i < phases.Length; i++)
        {
            // Phases are named from 1, matching the 1 that PlayAnimation adds to the enum's
            // number.
            string[] keys = [AnimIntroName(i + 1), AnimLoopName(i + 1)];
            SpecialAttackFG_OrvAnimator.AddClipsIfNotNull(keys, [phases[i].introFG, phases[i].loopFG]);
            SpecialAttackBG_OrvAnimator.AddClipsIfNotNull(keys, [phases[i].introBG, phases[i].loopBG]);
        }
        SpecialAttackBG_OrvAnimator.AddClipsIfNotNull([End], [refs.specialAttackEnd]);
    }

    public void PlayAnimation(SpecialAttackAnim anim)
    {
        ShowLayers(front: true, back: true);
        Play(SpecialAttackFG_OrvAnimator, SpecialAttackFG_SpriteRenderer, (int)anim + 1);
        Play(SpecialAttackBG_OrvAnimator, SpecialAttackBG_SpriteRenderer, (int)anim + 1);
    }

    static void Play(OrvAnimator animator, SpriteRenderer renderer, int phase)
    {
        // Drops a handler left by an earlier intro or release, which would otherwise fire at the
        // end of the new clip.
        animator.onFinished = null;
        if (animator.PlayAnimationName(AnimIntroName(phase), true))
        {
            animator.onFinished = () =>
            {
                animator.onFinished = null;
                animator.PlayAnimationName(AnimLoopName(phase), true);
            };
            return;
        }
        // Without an intro the loop starts directly. With neither clip the layer is blanked, so
        // the previous phase's sprite doesn't stay.
        if (animator.PlayAnimationName(AnimLoopName(phase), true))
            return;
        animator.Stop();
        renderer.Sprite = null;
    }

    /// <summary>The first phase just fades; later ones explode.</summary>
    void ShowRelease()
    {
        ShowLayers(front: false, back: true);
        // Replaces the intro's handler, which would start the charging loop after the burst.
        SpecialAttackBG_OrvAnimator.onFinished = EndRelease;
        // With no burst to wait for, the release ends here and a new charge may start at once.
        if (currentSpecialAttackPhase!.animationLvl == SpecialAttackAnim.LvlOne || !SpecialAttackBG_OrvAnimator.PlayAnimationName(End, true))
        {
            EndRelease();
            return;
        }
        releaseTime = LongestRelease;
        Audio.PlaySound(SoundFXType.BattleSpecialAttackRelease);
    }

    void TickRelease(float dt)
    {
        // This also runs while charging, with releaseTime at 0, so it relies on DecrementTimer
        // returning true only when a running timer expires; EndRelease would otherwise cancel the
        // charge.
        if (Game.DecrementTimer(ref releaseTime, dt))
            EndRelease();
    }

    void EndRelease()
    {
        // The clip's end and the timer both lead here. Clearing both lets whichever comes first
        // finish the release, and the other can't stop a newer charge.
        SpecialAttackBG_OrvAnimator.onFinished = null;
        releaseTime = 0;
        active = stoppedSpecial = false;
        ShowLayers(front: false, back: false);
    }

    // Releases the attack of the phase that was reached.

    public void EndHoldingSpecial()
    {
        if (currentSpecialAttackPhase is not { } phase)
            return;
        var reached = currentPhaseIndex;
        // Set before ShowRelease, which may clear it again through EndRelease; the other way round
        // it would stay set and block the next charge.
        stoppedSpecial = true;
        inAction = false;
        ShowRelease();
        // On a special node just the visual release happens: nothing is launched and onChargeEnded
        // isn't raised.
        if (_player.OnSpecialNode)
            return;
        var level = ReleaseLevel(reached);
        Launch(phase, level, reached);
        if (phase.statusEffect != StatusEffectType.None)
            _player.AddStatusEffect(new StatusEffect(phase.statusEffect, null, level, true));
        WeaponSpecials.HandleBattleEffectLaunch(_player, phase.battleEffect, level, reached + 1, ofCombo: false);
        WeaponSpecials.ShowOnHero(_player, phase.genEffect);
        if (phase.genEffect != GenEffectType.None && currentDef!.id == SOULKEEPER_DEF_ID)
            Game.CreateGenEffect(_player.Position, GenEffectType.SoulKeeperBg, followTransform: _player.Transform);
        if (phase.playWeaponSpecialAnimation)
            _player.PlayAnimation(Player.ANIM_WEAPON_SPECIAL);
        if (currentDef!.id == HARVESTOR_DEF_ID && reached + 1 == PhaseCount)
            Harvest(level);
        onChargeEnded?.Invoke();
    }

    /// <summary>The part of the weapon's level that was charged.</summary>
    int ReleaseLevel(int reached)
    {
        // With 4 phases and weapon level 30, reached 0 gives 7.5, cut to 7, and reached 1 gives
        // 15, which a levelModifier of 1.5 turns into 22. Weapon level 2 at reached 0 would be
        // 0.5, so the lower limit makes it 1.
        var level = MathF.Max(1, MathF.Truncate((reached + 1f) / PhaseCount * (_player.WeaponInst?.level ?? 1)));
        return Math.Max(1, (int)MathF.Floor(currentDef!.levelModifier * level));
    }

    void Launch(SpecialAttackPhase phase, int level, int reached)
    {
        if (phase.projectile == ProjectileType.None)
            return;
        if (phase.projectile == ProjectileType.MagicOrbs)
            WeaponSpecials.LaunchOrbs(_player, phase.projectile, phase.paletteType, level, reached);
        else
            WeaponSpecials.LaunchVolley(_player, phase.projectile, phase.paletteType, level, phase.projectileCount, currentDef!.projectileSpread);
        // Comes after the check for None, so a phase without a projectile leaves the souls
        // unspent.
        if (currentDef!.id == SOULKEEPER_DEF_ID)
            Game.StartRunCR(WeaponSpecials.ReleaseSoulsCR(_player, phase.projectile, level));
    }

    void Harvest(int level)
    {
        if (_player.HarvesterStacks is not (> 0 and var stacks))
            return;
        // level / 100 is whole-number division, so value2 counts once below level 100 and twice
        // from 100 to 199: value1 2, value2 3, level 150 and 4 stacks heal 32.
        _player.HealHP((currentDef!.value1 + currentDef.value2 * (level / 100 + 1)) * stacks, true);
        _player.RemoveStatusEffectType(StatusEffectType.Harvester);
    }
}
