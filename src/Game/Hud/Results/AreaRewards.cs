namespace Emberway;

/// <summary>The rewards for completing an area: a star and gold the first time, its ability, its relic, and the rewards for star totals.</summary>
static class AreaRewards
{
    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    /// <summary>
    /// Completes the area and saves all its rewards at once. Further calls give nothing and return the same results: a boss's death calls this long
    /// before the results are shown.
    /// </summary>
    public static SubscreenGradesRequest? Settle(AreaStats? stats)
    {
        if (stats is not { mapAreaDef: { } area } || stats.results is not null)
            return stats?.results;
        stats.SetFinalAmounts();
        var results = new SubscreenGradesRequest
        {
            area = stats.area,
            mapAreaDef = area,
            difficulty = Game.currentStartGameParams?.difficulty ?? new AreaDifficulty(),
            time = stats.time,
            kills = stats.kills,
            rank = stats.rank,
        };
        PlayerManager.SaveAsOne(() => Grant(results));
        if (results.newlyCompleted is null && Game.currentStartGameParams is { } run)
            run.showWallCrumbleIfComplete = false;
        return stats.results = results;
    }

    static void Grant(SubscreenGradesRequest result)
    {
        var difficulty = result.difficulty.difficulty;
        Progress.CompletedArea(result.AreaId, difficulty, out result.newlyCompleted);
        if (result.newlyCompleted is not null)
        {
            CmpTopInfo.Await(result, result.bonusGold, 0);
            PlayerManager.ModifyGold(result.bonusGold, true);
        }
        if (PlayerManager.CurrentClassInst is { } hero)
        {
            if (DefManager.GetAbilityUnlock(difficulty, result.AreaId) is { } ability && hero.GetAbilityInstance(ability.id) is null)
                result.finds.Add(Teach(hero, ability));
            if (Progress.GetRelicOpportunityForArea(difficulty, result.AreaId) is { } placement && DefManager.GetRelicDef(placement.relicId) is { } relic)
                result.finds.Add(Collect(hero, placement, relic));
        }
        Progress.TryShowingMilestoneRewarded();
        OrvMetrics.session.totalAreasCompleted.Add(1);
        if (Game.FIRST_SESSION)
            OrvMetrics.PlayerMetrics?.FS_areasComplete.Add(1);
        CountForEvent(ActivityType.BeatXAreas);
    }

    static PopupNewThingRequest Teach(CharacterClassInst hero, Ability_Def ability)
    {
        hero.Learn(ability.id, false);
        return new PopupNewThingRequest(ability) { setGameState = false };
    }

    static PopupReveal_V3.Content Collect(CharacterClassInst hero, RelicOpportunity placement, Relic relic)
    {
        var paidOut = hero.GetRelicInstance(relic.id) is { isMaxed: true };
        placement.collected = true;
        hero.AddRelicInst(
            new RelicInst
            {
                defId = relic.id,
                level = 1,
                isNew = hero.IsNewRelic(relic.id),
            },
            false
        );
        CountForEvent(ActivityType.CollectDailyRelics);
        PlayerManager.ModifyFreeRelics(-1, false);
        return new PopupReveal_V3.Content { reward = relic, paidOut = paidOut };
    }

    static void CountForEvent(ActivityType activity)
    {
        if (LiveOps.RaidActive)
            SpecialEventCompletion.Instance?.AddDailyActivityProgress(activity, 1);
    }
}
