using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>A monster has a clip for each attack that its states name. Without it, it stands before the hero and does nothing.</summary>
public sealed class AttacksHaveClips : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from monster in Game.Def.MonsterDefs.monsterDefs
        where monster.aiType == MonsterAIType.StateDriven
        let clips = Resources.Load<MonsterAnimations>($"MonsterAnims/MonsterAnim_{monster.id}")
        where clips is not null
        from state in monster.monsterStateDef?.monsterStates ?? []
        from action in state.monsterDecisions.monsterDecisions.Select(decision => decision.action).Append(state.enterStateAction).Append(state.exitStateAction)
        let missing = action switch
        {
            MonsterStateAction.MeleeAtk when clips.meleeattack is null => MonsterAnimations.MELEEATTACK,
            MonsterStateAction.RangedAtk when clips.rangeattack is null => MonsterAnimations.RANGEATTACK,
            MonsterStateAction.Ability when clips.ability_0.animation is null && clips.ability_1.animation is null => MonsterAnimations.ABILITY_0,
            _ => null,
        }
        where missing is not null
        select $"monster {monster.id} has no clip \"{missing}\", but its state \"{state.name}\" wants {action}";
}
