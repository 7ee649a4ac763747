namespace Emberway.Tests.Content.Rules;

/// <summary>The relics page sells random relics until the player has them all, and the map hides them in its areas.</summary>
public sealed class RelicsCanBeWon : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        var tables = DefManager.LoadDataFile<LootTableData>(LootTableData.FILE_NAME)!.tables;
        var sold = Drawn(tables, "PurchaseRandomRelic");
        var hidden = Drawn(tables, "MapRelicsNormal", "MapRelicsHard", "MapRelicsHeroic");
        foreach (var relic in AI_DefManager.relicsData.relics.Where(relic => relic.enabled))
        {
            if (!sold.Contains(relic.id))
                yield return $"relic {relic.id} is never sold";
            if (!hidden.Contains(relic.id))
                yield return $"relic {relic.id} is never hidden on the map";
        }
    }

    static HashSet<int> Drawn(List<LootTable> tables, params string[] names) =>
        [
            .. from table in tables
            where names.Contains(table.name)
            from entry in table.items
            where entry is { specificType: LootItemSpecificType.Relic, itemWeight: > 0 }
            select entry.specificId,
        ];
}
