namespace Emberway.Tests.Content.Rules;

public sealed class WeaponsHaveTheirSwings : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (var weapon in DefManager.GetGearDefsOfType(GearType.Weapon))
        {
            if (weapon.attackChainIds.Length == 0)
                yield return $"weapon {weapon.id} has no chain of swings";
            foreach (var chain in weapon.attackChainIds.Where(chain => !Game.Def.attackChainDefs.attackChainData.Exists(def => def.id == chain.id)))
                yield return $"weapon {weapon.id} swings in chain {chain.id}, which does not exist";
        }
    }
}
