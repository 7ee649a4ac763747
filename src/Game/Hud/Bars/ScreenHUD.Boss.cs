using Emberway.Utils;

namespace Emberway;

/// <summary>A boss's health bar, which replaces the distance bar.</summary>
public sealed partial class ScreenHUD
{
    const string BOSS_HP_APPEAR = "boss_hp_appear";
    const string BOSS_HP_DISAPPEAR = "boss_hp_disappear";
    const float BarSwap = 0.6f;

    /// <summary>The alpha of waiting rewards during the fight: their shine would hide the boss's attacks.</summary>
    const float DimRewards = 0.3f;

    Transform BossHpContainer_T = null!;
    Transform BossHpBar_T = null!;
    UISprite BossHpVal_UISprite = null!;
    UISprite BossShieldVal_UISprite = null!;
    Transform BossHPAnimContainer_T = null!;
    Transform BossHPAnim_T = null!;
    UIOrvAnimator BossHPAnim_UIOrvAnimator = null!;

    readonly OrvSprite bossShieldBarEffect = new();
    float lastBossShieldRatio;
    Routine? distanceBarFade;
    Routine? rewardsFade;

    void MakeBossBar()
    {
        BossHPAnim_UIOrvAnimator.AddClipsIfNotNull(
            [BOSS_HP_APPEAR, BOSS_HP_DISAPPEAR],
            [Game.Def.uiOrvAnimClips.bossHpAppear, Game.Def.uiOrvAnimClips.bossHPDisapear]
        );
        bossShieldBarEffect.Init(BossShieldVal_UISprite);
    }

    void OpenBossBar()
    {
        BossHPAnim_UIOrvAnimator.onFinished = null;
        BossHpContainer_T.Object.SetActive(false);
        BossShieldVal_UISprite.FillAmount = 0;
        rewardsFade?.Stop();
        CollectableContainer_UIWidget.Alpha = 1;
    }

    public void ShowBossHPBar(bool on)
    {
        BossHpBar_T.Object.SetActive(false);
        FadeDistanceBar(on ? 0 : 1, BarSwap);
        rewardsFade?.Stop();
        rewardsFade = Game.StartCR(TweenRoutines.Fade(CollectableContainer_UIWidget, CollectableContainer_UIWidget.Alpha, on ? DimRewards : 1, BarSwap));
        if (on)
        {
            BossHpContainer_T.Object.SetActive(true);
            PlayBossBar(BOSS_HP_APPEAR, () => BossHpBar_T.Object.SetActive(true));
        }
        else if (BossHpContainer_T.Object.ActiveSelf)
        {
            PlayBossBar(BOSS_HP_DISAPPEAR, () => BossHpContainer_T.Object.SetActive(false));
        }
    }

    /// <summary>Only the callback of the last call is used; without a clip it is called at once.</summary>
    void PlayBossBar(string clip, Action finished)
    {
        BossHPAnimContainer_T.Object.SetActive(true);
        BossHPAnim_T.Object.SetActive(true);
        BossHPAnim_UIOrvAnimator.onFinished = End;
        if (!BossHPAnim_UIOrvAnimator.PlayAnimationName(clip, true))
            End();

        void End()
        {
            BossHPAnim_UIOrvAnimator.onFinished = null;
            BossHPAnimContainer_T.Object.SetActive(false);
            finished();
        }
    }

    void FadeDistanceBar(float to, float time)
    {
        distanceBarFade?.Stop();
        distanceBarFade = Game.StartCR(TweenRoutines.Fade(DistanceBarContainer_UIWidget, DistanceBarContainer_UIWidget.Alpha, to, time));
    }

    void RefreshBossBar()
    {
        if (Game.currentBoss.OrNone() is not { } boss || !boss.monster.Exists())
            return;
        var (hp, whole, shield) = (boss.monster.CurHP, MathF.Max(boss.monster.GetMaxHP(), 1), ShieldOf(boss.monster));
        var shieldRatio = shield > 0 ? MathF.Min((hp + shield) / whole, 1) : 0;
        if (hp + shield > whole)
            whole += shield;
        BossShieldVal_UISprite.FillAmount = shieldRatio;
        BossHpVal_UISprite.FillAmount = hp / whole;
        if (shieldRatio > 0 && shieldRatio != lastBossShieldRatio)
            bossShieldBarEffect.Highlight(Game.Def.onQuickShowHighlight);
        lastBossShieldRatio = shieldRatio;
    }

    /// <summary>The boss's shield, which has to be destroyed first.</summary>
    static float ShieldOf(Monster monster) => monster.GetFirstStatusEffectOfType(StatusEffectType.SnakeSkin)?.GetAttributeValue(Attrib.SnakeSkin) ?? 0;
}
