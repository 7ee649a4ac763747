namespace Emberway.Tests.Content.Rules;

/// <summary>Some skills act through a status effect, which must be as strong as the skill's description says.</summary>
public sealed class SkillsKeepTheirWord : Rule
{
    const int Channelling = 60;

    static readonly (int Skill, StatusEffectType Effect)[] pairs =
    [
        (SkillDef.SHIELD_LINGER_DEF_ID, StatusEffectType.ShieldLinger),
        (SkillDef.REVITALIZE_DEF_ID, StatusEffectType.PotionPowerIncrease),
        (Channelling, StatusEffectType.Channelling),
    ];

    public override IEnumerable<string> Broken(WholeContent content) =>
        from pair in pairs
        from level in Enumerable.Range(1, 3)
        let bonus = DefManager.GetSkillDef(pair.Skill)!.bonusAttribs[0]
        let promised = bonus.value + bonus.growth * (level - 1)
        let given = DefManager.GetStatusEffect(pair.Effect)!.attributes[0]
        let strength = pair.Skill == Channelling ? (int)(promised / given.baseValue) : level
        where MathF.Abs(given.baseValue + given.growthValue * (strength - 1) - promised) > 0.001f
        select $"skill {pair.Skill} promises {promised} at level {level}, but {pair.Effect} gives something else";
}
