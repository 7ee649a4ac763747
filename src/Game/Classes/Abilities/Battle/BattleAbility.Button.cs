namespace Emberway;

/// <summary>What its button in a run shows of it.</summary>
public partial class BattleAbility
{
    /// <summary>None for an ability that isn't equipped.</summary>
    public CmpHudButton? button;

    bool castMode;

    public Ability_Def? AbilityDef => _ability is null ? null : DefManager.GetAbilityDef(_ability.abilityDefId);

    /// <summary>What is left of its rest; 0 is ready.</summary>
    public float CooldownPercent => AbilityDef is { cooldown: > 0 and var whole } ? currentCooldownTime / whole : 0;

    public bool HasEnoughAP => player.Exists() && player.GetCurrentAP() >= (AbilityDef?.abilityCost ?? 0);

    /// <summary>The hero can use it although it rests.</summary>
    public bool IsDesperationActive => IsOnCooldown() && player.Exists() && player.GetAttributeValue(Attrib.DeepThought) > 0;

    public string GetIconSpriteName() => AbilityDef?.IconSpriteName ?? "";

    public bool CanUse() => HasEnoughAP && (!IsOnCooldown() || IsDesperationActive);

    /// <summary>It waits for the player to point at a target.</summary>
    public bool IsInCastMode() => castMode;

    public virtual void EnterCastMode() => castMode = true;

    public virtual void ExitCastMode() => castMode = false;

    /// <summary>Whole seconds: what makes it rest less lets its time run faster.</summary>
    public static int GetModifiedCooldownTime(Player hero, Ability_Def ability) =>
        Math.Max(0, (int)MathF.Round(ability.cooldown / (1 + hero.GetAttributeValue(Attrib.AbilityCooldownDecrease) / 100)));
}
