namespace Emberway;

/// <summary>The bars that the HUD shows above the monster.</summary>
public sealed partial class Monster
{
    public CmpHpBar? hpBar;
    public CmpEnemyStatusEffectBar? statusEffectBar;

    static Transform? HudRoot => ScreenHUD.instance.OrNone()?.Transform;

    /// <summary>The health shown; at least 1 while the monster is alive.</summary>
    int ShownHP =>
        CurHP switch
        {
            <= 0 => 0,
            <= 1 => 1,
            _ => (int)CurHP,
        };

    void TickBars(float dt)
    {
        hpBar?.SetProperties(CurrentHPRatio, ShownHP);
        statusEffectBar?.Tick(dt);
    }

    void ShowHPBar()
    {
        hpBar = CmpHpBar.Spawn(HudRoot, this);
        hpBar?.SetType(monsterDef);
        hpBar?.SetProperties(CurrentHPRatio, ShownHP);
    }

    void StatusEffectsChanged(Actor actor)
    {
        if (Game.state != GameState.Playing || statusEffectBar is not null || CmpEnemyStatusEffectBar.Spawn(HudRoot, this) is not { } bar)
            return;
        statusEffectBar = bar;
        OnStatusEffectsChanged += bar.OnStatusEffectsChanged;
        bar.OnStatusEffectsChanged(actor);
    }

    public void DestroyHPBar()
    {
        hpBar?.Destroy();
        hpBar = null;
    }

    public void DestroyStatusEffectBar()
    {
        OnStatusEffectsChanged -= StatusEffectsChanged;
        if (statusEffectBar is null)
            return;
        OnStatusEffectsChanged -= statusEffectBar.OnStatusEffectsChanged;
        statusEffectBar.Destroy();
        statusEffectBar = null;
    }
}
