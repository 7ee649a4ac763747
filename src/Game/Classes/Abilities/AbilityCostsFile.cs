namespace Emberway;

public class AbilityCostsFile : OrvJSONDefinitionFile<AbilityCostsFile>
{
    public List<AbilityCost> defs = [];

    /// <summary>The price of the step up from a level. A tier without a row pays the last row, a level past the row its last price.</summary>
    public int GetUpgradeCost(int level, int tier)
    {
        var row = defs.Find(def => def.tier == tier) ?? defs[^1];
        return row.upgradeCosts[Math.Clamp(level - 1, 0, row.upgradeCosts.Length - 1)].cost;
    }
}
