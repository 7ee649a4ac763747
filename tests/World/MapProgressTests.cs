using Emberway.Engine;
using Emberway.Pilot;
using Emberway.Tests.Run;

namespace Emberway.Tests.World;

public sealed class MapProgressTests : IDisposable
{
    readonly TestGame game = new();

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Every_reached_star_milestone_pays_once_and_is_saved()
    {
        StarMilestone Milestone(int stars, StarMilestone.Unlock unlock, int value) =>
            new()
            {
                id = stars,
                enabled = true,
                starRequirement = stars,
                unlockType = unlock,
                value = value,
            };
        var relic = MapInfo.RandomRelicId();
        AI_DefManager.milestoneData.defs =
        [
            Milestone(5, StarMilestone.Unlock.Relic, relic),
            Milestone(1, StarMilestone.Unlock.Gold, 150),
            Milestone(2, StarMilestone.Unlock.Gems, 10),
            Milestone(3, StarMilestone.Unlock.Potion, 2),
            Milestone(4, StarMilestone.Unlock.Energy, 3),
            Milestone(6, StarMilestone.Unlock.Gems, 99),
        ];
        var (potions, most) = (PlayerManager.NumHealthPotions, PlayerManager.MaxEnergy);
        PlayerManager.ModifyEnergy(5 - PlayerManager.Energy, false);
        for (var area = 1; area <= 5; area++)
            Progress.CompletedArea(area, MapModeDifficulty.Normal, out _);
        Progress.CompletedArea(1, MapModeDifficulty.Normal, out var again);

        Progress.TryShowingMilestoneRewarded();
        Progress.TryShowingMilestoneRewarded();

        var saved = Game.LoadPlatformData().playerData;
        Assert.Null(again);
        Assert.Equal([1, 2, 3, 4, 5], saved.mapCompletion.collectedMilestoneIds);
        Assert.Equal((150, 10, potions + 2, most + 3), (saved.gold, saved.gems, saved.numHealthPotions, saved.energy));
        Assert.Equal(1, PlayerManager.CurrentClassInst!.GetRelicInstance(relic)!.level);
        game.Until(() => UI.IsPopupActive(UISubType.PopupNewThing));
    }

    [Fact]
    public void An_area_of_the_map_list_starts_at_its_first_section_and_difficulty()
    {
        var area = Game.Def.AdventureMap.mapZoneDefs[0].areas[1];
        var listed = Json.Read<MapModeNodeDef>($$"""{"areaId":{{area.def!.id}},"difficulties":[{"monsterLevel":7},{"monsterLevel":20}]}""", "");
        var level = 3;
        listed.ModifyMonsterLevel(ref level);
        new MapModeNodeDef().ModifyMonsterLevel(ref level);
        Assert.Equal((10, area.def.Name, area.def.environmentDef!.start), (level, listed.Name, listed.StartNode));
    }

    /// <summary>The ids of the third land's areas don't run in the order of the map.</summary>
    [Fact]
    public void Daily_relics_lie_in_open_areas_after_a_legendary_reset()
    {
        PlayerManager.CurrentClassInst!.level = 30;
        PlatformManager.saveData!.playerData.legendaryCount = 1;
        var onMap = Game.Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas).Select(area => area.id).ToList();
        for (var current = 0; current < onMap.Count; current++)
        {
            HashSet<int> found = [];
            for (var day = 0; day < 40; day++)
            {
                Progress.SetRandomRelicOpportunitys();
                found.UnionWith(Progress.relicOpportunities.Where(relic => relic.difficulty == MapModeDifficulty.Normal).Select(relic => relic.areaId));
            }
            Assert.Equal(onMap[Math.Max(0, current - 3)..(current + 1)].Order(), found.Order());
            Progress.CompletedArea(onMap[current], MapModeDifficulty.Normal, out _);
        }
    }

    [Fact]
    public void A_slot_machine_exists_only_in_some_areas_and_gives_one_spin()
    {
        var areas = Game.Def.AdventureMap.mapZoneDefs[0].areas;
        areas[1].slotsOpportunity = true;
        var (with, without) = (areas[1].id, areas[0].id);
        Assert.Equal((true, false), (Progress.CanCollectSlotSpin(with), Progress.CanCollectSlotSpin(without)));
        Progress.CollectedSlotSpin(with);
        Assert.False(Progress.CanCollectSlotSpin(with));
    }
}

public sealed class DistanceBarTests
{
    [Fact]
    public void The_progress_bar_is_full_at_the_end_of_a_run_and_not_before()
    {
        using var session = new Session(1);
        new Walker(session).GoHome();
        Guest.Become(CharacterClass.Warrior, 15);
        var bar = new List<(float Distance, float Progress)>();
        session.Stepped += () =>
        {
            if (Game.state == GameState.Playing && Game.currentStats is { showedAreaComplete: false } run)
                bar.Add((run.distance, Map.progress));
        };
        Guest.Play(session, Skill.Good, new Road(1));
        var (goal, full) = bar[^1];
        Assert.Equal(1, full, 0.01f);
        Assert.True(bar.FindLast(moment => moment.Distance < goal - 2).Progress < 1);
        Assert.DoesNotContain(bar.Zip(bar.Skip(1)), pair => pair.Second.Progress < pair.First.Progress - 0.01f);
    }
}
