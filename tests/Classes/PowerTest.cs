using Emberway.Engine;

namespace Emberway.Tests.Classes;

/// <summary>The hero stands in front of monsters that do nothing, with the abilities and items that a test puts into the slots.</summary>
public abstract class PowerTest : Combat.ShotTest
{
    protected PowerTest() => Have(Attrib.AbilityPoints, 1000);

    protected BattleAbility Learn(int id, Action<Ability_Def>? change = null, int slot = 0)
    {
        var def = DefManager.GetAbilityDef(id)!.Clone();
        def.values = [.. def.values.Select(value => new Ability_Def.Value { baseVal = value.baseVal })];
        change?.Invoke(def);
        hero.SetBattleAbility(
            slot,
            CharacterClassInst.CreateBattleAbility(
                new AbilityInst
                {
                    abilityDefId = id,
                    level = 1,
                    def = def,
                },
                -1
            )
        );
        hero.ResetAP();
        return hero.GetBattleAbility(slot)!;
    }

    protected BattleItem Take(int id, Action<ItemDef>? change = null, int slot = 0)
    {
        change?.Invoke(DefManager.GetItemDef(id)!);
        hero.SetBattleItem(
            slot,
            BattleItem.Create(
                new ItemInst
                {
                    itemDefId = id,
                    count = 5,
                    equippedCount = 5,
                }
            )
        );
        return hero.GetBattleItem(slot)!;
    }

    /// <summary>The times in seconds at which the monster was damaged.</summary>
    protected List<float> Hits(Monster monster)
    {
        var (hits, start) = (new List<float>(), Clock.Time);
        monster.OnTakeDamage += _ => hits.Add((float)(Clock.Time - start));
        return hits;
    }

    protected void Wait(float seconds, Action? each = null)
    {
        for (var steps = (int)MathF.Round(seconds / Clock.StepLength); steps > 0; steps--)
        {
            Fly(1);
            Game.UpdateBombs(Game.dt);
            each?.Invoke();
        }
    }
}
