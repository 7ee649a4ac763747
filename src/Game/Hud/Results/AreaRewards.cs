namespace Emberway;

/// <summary>The rewards for completing an area: a star and gold the first time, its ability, its relic, and the rewards for star totals.</summary>
static class AreaRewards
{
    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    /// <summary>Gives the rewards, and stores in the request what the result screen has to show.</summary>
    public static void Grant(SubscreenGradesRequest result)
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
