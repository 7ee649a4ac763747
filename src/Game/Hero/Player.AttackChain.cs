/*
 * Chooses and steps through the chains that the held weapon allows. RefreshAttackChain rebuilds
 * the list of candidates from the weapon and the hero's skills, so it has to run again when either
 * changes. NextChainPhase then draws a chain at random and hands out its phases one by one.
 */
namespace Emberway;

/// <summary>The weapon's chains of special swings.</summary>
public sealed partial class Player
{
    public readonly AttackChain attackChain = new();
    public List<AttackChainDef> attackChainsToPickFrom = [];

    /// <summary>Null during a plain swing.</summary>
    public AttackChainPhase? curAttackChainPhase;

    public void RefreshAttackChain()
    {
        attackChain.Reset();
        attackChainsToPickFrom = [];
        foreach (var id in WeaponInst?.GearDef.attackChainIds ?? [])
        {
            // Chains without phases are left out. A required skill of -1 means none is needed;
            // otherwise the skill must be above level 0.
            if (
                AttackChainDefs.GetDefOfId(id.id) is { phases.Length: > 0 } chain
                && (chain.requiredSkillDefId == -1 || GetSkill(chain.requiredSkillDefId) is { level: > 0 })
            )
                attackChainsToPickFrom.Add(chain);
        }
    }

    AttackChainPhase? NextChainPhase()
    {
        // Index 0 means that no chain is under way, so one is drawn. Later swings stay with it
        // until the index is back at 0.
        if (attackChain.curIndex == 0)
        {
            if (attackChainsToPickFrom.RandElement() is not { } drawn)
                return null;
            attackChain.Init(drawn, this, Game.Def.attackChainDefs.resetTime);
        }
        return attackChain.UseCurrent();
    }

    // The weapon's combo.

    public readonly ComboAttack comboAttack = new();

    /// <summary>
    /// Without a weapon, id 0 is looked up.
    /// </summary>
    public void RefreshComboAttack() => comboAttack.Init(ComboAttackDefs.GetDefOfId(WeaponInst?.GearDef.comboAttackId ?? 0), this);
}
