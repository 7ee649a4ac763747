namespace Emberway.Tests.Content.Rules;

/// <summary>Of two pieces of gear of the same type, the one for the higher level is stronger and more expensive.</summary>
public sealed class BetterGearIsBetter : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        foreach (
            var kind in DefManager
                .GetAllGearDefs()
                .Where(def => def.type is GearType.Weapon or GearType.Armor or GearType.Helmet && def.subtype != GearSubtype.Hair)
                .GroupBy(def => (def.type, def.subtype))
        )
        {
            var row = kind.OrderBy(def => def.requiredLevel).ToList();
            foreach (var (lower, higher) in row.Zip(row.Skip(1)))
            {
                if (Strength(higher) <= Strength(lower) || higher.goldCost <= lower.goldCost)
                    yield return $"{higher.niceName} ({higher.requiredLevel}) is no step up from {lower.niceName} ({lower.requiredLevel})";
            }
        }
    }

    static float Strength(GearDef def) => def.type == GearType.Weapon ? Math.Max(def.atk, def.matk) : def.def;
}
