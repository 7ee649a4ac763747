namespace Emberway;

/// <summary>Exchanging a relic that was just found for another one.</summary>
public static partial class PlayerManager
{
    static int RelicStrikeCost => FreeRelicStrikes > 0 ? 0 : DefManager.mapModeFile.relicStrikeGemCost;

    /// <summary>Removes the relic, uses a free exchange or charges the gems, grants another relic and saves, all in one step.</summary>
    /// <returns>Null when the player can't pay or no relic is left to find.</returns>
    public static Relic? StrikeRelic(Relic shown)
    {
        if (CurrentClassInst is not { } hero || hero.GetRelicInstance(shown.id) is null || Gems < RelicStrikeCost)
            return null;
        var open = AI_DefManager.relicsData.relics.FindAll(relic =>
            relic.enabled && (relic == shown || hero.GetRelicInstance(relic.id) is not { isMaxed: true })
        );
        var next = open[Rng.Range(0, open.Count)];
        SaveAsOne(() =>
        {
            if (FreeRelicStrikes > 0)
                ModifyFreeRelicStrikes(-1, false);
            else
                PayForStrike();
            hero.TakeBackRelic(shown.id);
            hero.AddRelicInst(
                new RelicInst
                {
                    defId = next.id,
                    level = 1,
                    isNew = hero.IsNewRelic(next.id),
                },
                false
            );
        });
        return next;
    }

    static void PayForStrike()
    {
        var cost = RelicStrikeCost;
        TryPay(CurrencyType.Gem, cost);
        OrvMetrics.tapsAndSinks.gemSinkRelicReroll.Add(cost);
    }
}
