namespace Emberway;

/// <summary>Another relic in place of the one that was just found.</summary>
public static partial class PlayerManager
{
    static int RelicStrikeCost => FreeRelicStrikes > 0 ? 0 : DefManager.mapModeFile.relicStrikeGemCost;

    /// <summary>Takes the relic back, uses a free strike or takes the gems, gives another one and saves, all at once.</summary>
    /// <returns>None when it can't be paid, or when there is nothing left to find.</returns>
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
