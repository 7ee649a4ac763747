using Emberway.Engine;

namespace Emberway;

/// <summary>He gathers strength while a touch is held, phase after phase, and lets it loose when it ends.</summary>
public sealed partial class SpecialAttack : Component
{
    public const int SOULKEEPER_DEF_ID = 8;
    public const int HARVESTOR_DEF_ID = 27;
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
    /// <summary>He gathers, or the burst of the release still plays.</summary>
    public bool active;
    /// <summary>The touch is held.</summary>
    public bool inAction;
    /// <summary>In the present phase; a blow throws him back.</summary>
    public float holdTime;
    public SpecialAttackPhase? currentSpecialAttackPhase;
    public int currentPhaseIndex;
    /// <summary>Released; or kept from beginning until the next reset.</summary>
    public bool stoppedSpecial;
    public float totalChargeUpTime;
    public float currentTotalHoldTime;

    public event Action? onChargeStarted;
    public event Action? onChargeEnded;

    /// <summary>Of one phase there is nothing to wait for.</summary>
    public float ChargeRatio => totalChargeUpTime > 0 ? Math.Clamp(currentTotalHoldTime / totalChargeUpTime, 0, 1) : active ? 1 : 0;

    int PhaseCount => currentDef?.phases.Length ?? 0;

    public bool OnMaxPhase() => currentPhaseIndex + 1 == PhaseCount;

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
        totalChargeUpTime = def?.phases.SkipLast(1).Sum(phase => phase.phaseTime) ?? 0;
        var palette = Game.Def.specialAttackDefs.animRefs?.paletteSprite;
        SpecialAttackFG_PaletteRenderer.SetPalette(palette, 0);
        SpecialAttackBG_PaletteRenderer.SetPalette(palette, 0);
        ResetSpecial();
    }

    public void StartHoldingSpecial()
    {
        if (active || stoppedSpecial || currentDef is not { phases: [var first, ..] } || Game.state != GameState.Playing || UI.IsShowingPopup() && !PopupTip.TeachesToCharge)
            return;
        active = inAction = true;
        holdTime = currentTotalHoldTime = 0;
        Enter(0, first);
        Audio.PlaySound(SoundFXType.BattleSpecialAttackCharge, pDelta: Game.Def.chargeSoundPitchDelta, loopCondition: IsActivelyCharging);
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
        TickRelease(dt);
        if (!active || stoppedSpecial)
            return;
        var gathered = (1 + _player.GetAttributeValue(Attrib.ChargeSpecialIncrease) / 100) * dt;
        holdTime += gathered;
        currentTotalHoldTime += gathered;
        if (!OnMaxPhase() && holdTime > currentSpecialAttackPhase!.phaseTime)
            FillPhase();
        else if (holdTime >= SuperchargeTime && !PlayerManager.playerAchievements.achieveDic.ContainsKey((int)Achieve.Supercharged))
            PlayerManager.playerAchievements.ModProgress(Achieve.Supercharged, 1);
    }

    void FillPhase()
    {
        holdTime = 0;
        Enter(currentPhaseIndex + 1, currentDef!.phases[currentPhaseIndex + 1]);
        Audio.PlaySound(OnMaxPhase() ? SoundFXType.BattleSpecialAttackMaxed : SoundFXType.BattleSpecialAttackSegmentFull);
    }

    public void ResetSpecial()
    {
        stoppedSpecial = active = inAction = false;
        holdTime = currentTotalHoldTime = releaseTime = 0;
        currentPhaseIndex = 0;
        currentSpecialAttackPhase = currentDef?.phases.FirstOrDefault();
        SpecialAttackFG_OrvAnimator.Stop();
        SpecialAttackBG_OrvAnimator.Stop();
        ShowLayers(false, false);
    }

    void ShowLayers(bool front, bool back)
    {
        SpecialAttackFG_T.Object.SetActive(front);
        SpecialAttackBG_T.Object.SetActive(back);
    }
}
