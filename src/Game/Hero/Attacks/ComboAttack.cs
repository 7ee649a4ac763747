namespace Emberway;

/// <summary>Counts the hero's hits. Each phase that they fill can be released at once.</summary>
public sealed class ComboAttack
{
    const int TextDepth = 1000;

    /// <summary>The height of the count above the middle of the screen, in the interface's world.</summary>
    public const float TextHeight = 0.1f;

    Player p = null!;
    public ComboAttackDef? def;

    /// <summary>The phase that is being filled.</summary>
    public ComboAttackPhase? curPhase;

    /// <summary>The phase that would be released.</summary>
    public ComboAttackPhase? activePhase;
    public int curIndex;
    public int totalHits;
    public int totalPhases;
    public int curHits;
    int curHitGoal;

    public float chargeRatio => totalHits > 0 ? Math.Clamp((float)curHits / totalHits, 0, 1) : 0;

    public bool CanShowUI => curHits > 0;

    /// <summary>Later phases are available only with the skills for them.</summary>
    public void Init(ComboAttackDef? def, Player p)
    {
        (this.def, this.p) = (def, p);
        var skill = p.GetSkill(SkillDef.EXTEND_COMBO_DEF_ID)?.level ?? 0;
        var counted = def?.phases.Where((phase, i) => i == 0 || skill >= phase.requiredSkillLv).ToArray() ?? [];
        totalHits = counted.Sum(phase => phase.hits);
        totalPhases = counted.Length;
        Reset();
    }

    public void Reset()
    {
        curIndex = curHits = 0;
        activePhase = null;
        curPhase = def?.phases.FirstOrDefault();
        curHitGoal = curPhase?.hits ?? 0;
    }

    public void Hit()
    {
        if (curHits >= totalHits)
            return;
        Count(1);
        ShowCount();
    }

    /// <summary>Adds hits without telling the player.</summary>
    public void Count(int hits)
    {
        for (; hits > 0 && curHits < totalHits; hits--)
        {
            curHits++;
            if (curHits == totalHits)
                activePhase = curPhase;
            else if (curHits == curHitGoal && curIndex < totalPhases - 1)
                FillNext();
        }
    }

    void FillNext()
    {
        activePhase = curPhase;
        curPhase = def!.phases[++curIndex];
        curHitGoal += curPhase.hits;
    }

    void ShowCount()
    {
        var place = (UI.activeScreen.OrNone()?.Transform.Position ?? Vector3.Zero).ModY(TextHeight);
        if (curHits == totalHits)
            UI.ShowTextSlamFade(Game.TEXT("ui_common_combo_max"), place, UILabelColorType.Green, null, TextDepth);
        else
            UI.ShowTextSlamFade(Game.TEXT("ui_common_combo").Replace("{NUMBER}", $"{curHits}"), place, UILabelColorType.Yellow, null, TextDepth);
    }

    /// <summary>Returns false when no phase is filled.</summary>
    public bool ReleaseCombo()
    {
        if (activePhase is not { } phase)
            return false;
        var level = Math.Max(1, (int)MathF.Floor(def!.levelModifier));
        if (phase.projectile != ProjectileType.None && LaunchProjectiles(phase, level) is { } last)
            last.damageData.amount = p.GetAttributeValue(Attrib.IncreaseComboPower) + phase.damageScaling;
        if (phase.statusEffect != StatusEffectType.None)
            p.AddStatusEffect(new StatusEffect(phase.statusEffect, null, level, true));
        WeaponSpecials.HandleBattleEffectLaunch(p, phase.battleEffect, level, curIndex + 1, ofCombo: true);
        WeaponSpecials.ShowOnHero(p, phase.genEffect);
        Reset();
        return true;
    }

    /// <summary>Turns the collected souls into projectiles of the phase that is being filled.</summary>
    public IEnumerator ReleaseSoulsCR(int modLevel) => WeaponSpecials.ReleaseSoulsCR(p, curPhase?.projectile ?? ProjectileType.None, modLevel);

    /// <summary>Returns the projectile that gets the combo's bonus: the last of a volley, the first of the orbs.</summary>
    Projectile? LaunchProjectiles(ComboAttackPhase phase, int level)
    {
        if (phase.projectile == ProjectileType.MagicOrbs)
            return WeaponSpecials.LaunchOrbs(p, phase.projectile, phase.paletteType, level, curIndex);
        var volley = WeaponSpecials.LaunchVolley(p, phase.projectile, phase.paletteType, level, phase.projectileCount, def!.projectileSpread);
        if (phase.projectilePierceAmount >= 0)
            volley.ForEach(projectile => projectile.PierceIncreaseAmount(phase.projectilePierceAmount));
        return volley.LastOrDefault();
    }
}
