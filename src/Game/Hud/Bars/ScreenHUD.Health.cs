namespace Emberway;

/// <summary>The display of the hero's health and ability points.</summary>
public sealed partial class ScreenHUD
{
    const float SIDE_BAR_ITEM_HEIGHT = 24;

    /// <summary>The shortest length of the tube for ability points, and the part of it that is the rim.</summary>
    const int ShortestTube = 44;
    const int TubeRim = 2;

    /// <summary>How much longer than the tube its flashes are.</summary>
    const int FlashMargin = 4;

    static readonly Vector3 APContainerLocalPosition = new(-14, -88.5f, 0);

    UILabel HealthNum_UILabel = null!;
    UISprite HealthBarFill_UISprite = null!;
    UISprite HealthBarShield_UISprite = null!;
    UISprite HealthBarDamageFill_UISprite = null!;
    Transform APContainer_T = null!;
    UISprite APBarBG_UISprite = null!;
    UISprite APBarFill_UISprite = null!;
    UISprite APBarUsedFill_UISprite = null!;
    UILabel AP_UILabel = null!;
    OrvUIAnim HealthBarAnim_OrvUIAnim = null!;
    OrvUIAnim HeartIconAnim_OrvUIAnim = null!;
    OrvUIAnim APBarAnim_OrvUIAnim = null!;
    UISprite APBarAnim_UISprite = null!;
    OrvUIAnim ApIconAnim_OrvUIAnim = null!;

    readonly OrvSprite playerShieldBarEffect = new();
    float lastPlayerShieldAmount;
    UIBarFlash? _hpBarFlash;
    UIBarFlash? _apBarFlash;

    void OpenBars()
    {
        playerShieldBarEffect.Init(HealthBarShield_UISprite);
        _hpBarFlash = new UIBarFlash(
            HealthBarDamageFill_UISprite,
            UI.curves.barCurve,
            HealthNum_UILabel,
            new(HealthBarAnim_OrvUIAnim, UIAnimationType.HpBarFill, UIAnimationType.HpBarDrain),
            new(HeartIconAnim_OrvUIAnim, UIAnimationType.HeartGain, UIAnimationType.HeartDamage)
        );
        _apBarFlash = new UIBarFlash(
            APBarUsedFill_UISprite,
            UI.curves.barCurve,
            AP_UILabel,
            new(APBarAnim_OrvUIAnim, UIAnimationType.ApBarFill, UIAnimationType.ApBarDrain),
            new(ApIconAnim_OrvUIAnim, UIAnimationType.ApIconGain, UIAnimationType.ApIconDamage)
        );
    }

    /// <summary>The drop at the top of the tube moves up a step for each ability button.</summary>
    Vector3 APContainerPosition => APContainerLocalPosition.ModY(SIDE_BAR_ITEM_HEIGHT * Math.Max(1, _numActiveBattleAbilities));

    void PlaceApContainer()
    {
        APContainer_T.LocalPosition = APContainerPosition;
        var length = ShortestTube + (int)SIDE_BAR_ITEM_HEIGHT * Math.Max(0, _numActiveBattleAbilities - 1);
        APBarBG_UISprite.SetSize(APBarBG_UISprite.Width, length);
        foreach (var fill in (UISprite[])[APBarFill_UISprite, APBarUsedFill_UISprite])
            fill.SetSize(fill.Width, length - TubeRim);
        APBarAnim_UISprite.SetSize(APBarAnim_UISprite.Width, length + FlashMargin);
    }

    public void RefreshHealthBar(float dt)
    {
        var (hp, max, shield) = (_player.GetCurrentHP(), _player.GetMaxHP(), _player.currentShield);
        var whole = MathF.Max(max, 1);
        // A living hero has at least 1.
        var points = hp > 0 ? Math.Max(1, WholePoints(hp, hp / whole)) : 0;
        if (shield > 0)
        {
            HealthBarShield_UISprite.FillAmount = (hp + shield) / whole;
            if (hp + shield > max)
                whole = max + shield;
            if (lastPlayerShieldAmount != shield)
                playerShieldBarEffect.Highlight(Game.Def.onQuickShowHighlight);
            lastPlayerShieldAmount = shield;
        }
        else
        {
            HealthBarShield_UISprite.FillAmount = 0;
        }
        HealthNum_UILabel.SetText($"{(int)(MathF.Max(shield, 0) + points):n0}");
        HealthBarFill_UISprite.FillAmount = hp / whole;
        _hpBarFlash?.Tick(dt, hp / whole);
    }

    /// <summary>Rounded up, 9.6 points would look like enough for an ability that costs 10. Only a full bar shows the rounded number of the hub.</summary>
    static int WholePoints(float points, float ratio) => (int)(ratio < 1 ? points : MathF.Round(points, MidpointRounding.AwayFromZero));

    void RefreshPoints(float dt)
    {
        var (points, ratio) = (_player.GetCurrentAP(), _player.GetAPRatio());
        AP_UILabel.SetText($"{WholePoints(points, ratio)}");
        APBarFill_UISprite.FillAmount = ratio;
        _apBarFlash?.Tick(dt, ratio);
    }

    public void PlayHealthBarHealAnimation() => _hpBarFlash?.PlayGainAnimation();

    /// <summary>Call it before the health is reduced.</summary>
    public void PlayHealthBarDamageAnimation() => _hpBarFlash?.StartDrainAnimation(_player.GetHPRatio());

    public void PlayApBarGainAnimation() => _apBarFlash?.PlayGainAnimation();

    public void PlayApBarDamageAnimation() => _apBarFlash?.StartDrainAnimation(_player.GetAPRatio());
}
