using System.Text.Json.Serialization;

namespace Emberway;

public sealed partial class MonsterAnimations
{
    OrvAnimationClip?[] _animationClips = [];

    [JsonIgnore] public bool hasBlock;
    [JsonIgnore] public bool hasDeath;
    [JsonIgnore] public bool hasDeathFallback;
    [JsonIgnore] public bool hasAbility;
    [JsonIgnore] public int abilityCount;

    /// <summary>Only with two abilities is there anything to choose.</summary>
    [JsonIgnore] public int[] abilityWeights = [];
    [JsonIgnore] public string[] abilityChoices = [];

    public void Init()
    {
        (hasBlock, hasDeath, hasDeathFallback) = (block is not null, death is not null, deathFallback is not null);
        (string Name, int Weight)[] abilities = [.. new[] { (ABILITY_0, ability_0), (ABILITY_1, ability_1) }
            .Where(slot => slot.Item2.animation is not null).Select(slot => (slot.Item1, slot.Item2.weight))];
        abilityCount = abilities.Length;
        hasAbility = abilityCount > 0;
        if (abilityCount < 2)
            return;
        abilityWeights = [.. abilities.Select(ability => ability.Weight)];
        abilityChoices = [.. abilities.Select(ability => ability.Name)];
    }

    /// <summary>In the order of <see cref="clipNames"/>.</summary>
    void CacheClipArray()
    {
        if (_animationClips.Length == 0)
        {
            _animationClips =
            [
                appear, idle, idledamaged, walk, walkdamaged, meleeattack,
                meleeattack2, meleeattackdamaged, meleeattack2damaged, rangeattack, rangeattackdamaged, block,
                shieldbreak, ability_0.animation, ability_1.animation, specialStart, specialCycle, specialEnd,
                death, deathFallback, surprise, happy, fun_idle, wake,
            ];
        }
    }

    public void SetMonsterAnimationClips(OrvAnimator animator)
    {
        animator.ClearClips();
        CacheClipArray();
        animator.AddClipsIfNotNull(clipNames, _animationClips);
    }
}
