using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Hud;

public sealed class GradesTests : PopupTest
{
    const MapModeDifficulty Hard = MapModeDifficulty.Hard;

    static MapInfo Progress => PlatformManager.saveData!.playerData.mapCompletion;

    static MapZoneDef Land => Game.Def.AdventureMap.mapZoneDefs[0];

    static bool CanGoOn => UI.IsSubScreenActive(UISubType.SubScreenGrades) && UI.activeSubscreen!.state == UIBase.State.Active;

    static int Bonus => Land.areas[1].difficulties[(int)Hard].bonusGold;

    public GradesTests()
    {
        Progress.relicOpportunities.Clear();
        PlatformManager.saveData!.playerData.dailyWheelsLeft = 0;
        Progress.collectedMilestoneIds = [.. AI_DefManager.milestoneData.defs.Select(def => def.id)];
    }

    void Finish(MapZoneArea area, MapModeDifficulty difficulty)
    {
        Game.InitiateGameLaunchSequence(
            new StartGameParams(StartGameType.MapMode, area.def, area.difficulties[(int)difficulty], area, Land, StartGameEntryPoint.MapMode),
            0
        );
        game.UntilInRun();
        Game.FinishLevel();
    }

    void GoHome()
    {
        game.Tap("SubScreenGrades/Continue");
        game.Until(() => UI.IsInScreenGame() && !UI.IsShowingSubscreen());
    }

    [Fact]
    public void Rewards_of_a_first_clear_are_saved_before_they_are_shown()
    {
        var area = Land.areas.First(area => DefManager.GetAbilityUnlock(default, area.id) is not null);
        var (ability, relic) = (DefManager.GetAbilityUnlock(default, area.id)!.id, AI_DefManager.relicsData.relics[0].id);
        var (milestone, relicsLeft) = (AI_DefManager.milestoneData.defs[0], PlayerManager.FreeRelics);
        Assert.Equal((1, StarMilestone.Unlock.Gold), (milestone.starRequirement, milestone.unlockType));
        Progress.collectedMilestoneIds.Clear();
        Progress.relicOpportunities.Add(new RelicOpportunity { areaId = area.id, relicId = relic });
        area.difficulties[0].bonusGold = 500;
        Finish(area, default);
        Restart();
        Assert.Equal(
            (1, 500 + (int)milestone.value, relicsLeft - 1),
            (Progress.TimesCompleted(area.id, default), PlayerManager.Gold, PlayerManager.FreeRelics)
        );
        Assert.Equal((1, 1), (Wearer.GetAbilityInstance(ability)?.level, Wearer.GetRelicInstance(relic)?.level));
        Assert.Null(Progress.GetRelicOpportunityForArea(default, area.id));
    }

    [Fact]
    public void Finds_of_a_cleared_area_are_announced_in_turn_before_the_player_can_leave()
    {
        var area = Land.areas.First(area => DefManager.GetAbilityUnlock(default, area.id) is not null);
        Progress.relicOpportunities.Add(new RelicOpportunity { areaId = area.id, relicId = AI_DefManager.relicsData.relics[0].id });
        Finish(area, default);
        game.Seconds(0.5f);
        game.Tap(Key.Escape);
        foreach (var title in (string[])["ui_new_ability"])
        {
            Opened(UISubType.PopupNewThing);
            Assert.Equal((Game.TEXT(title), GameState.Paused, false), (Seen("Title"), Game.state, CanGoOn));
            game.Tap(Key.Escape);
        }
        Opened(UISubType.PopupReveal_V3);
        Assert.Equal((GameState.Paused, false), (Game.state, CanGoOn));
        game.Tap(Key.Escape);
        game.Until(() => CanGoOn);
        GoHome();
        Assert.Empty(game.Complaints);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_repeated_area_pays_gold_only_for_an_advert_watched_to_its_end(bool watches)
    {
        Progress.CompletedArea(Land.areas[1].id, Hard, out _);
        Finish(Land.areas[1], Hard);
        game.Until(() => CanGoOn);
        Assert.Equal(0, PlayerManager.Gold);
        var offer = TestGame.Find("BonusGoldAd");
        game.Tap(offer);
        game.Until(() => OrvADS.IsShowingAd);
        game.Seconds(1);
        if (!watches)
            game.Tap(Key.Escape);
        game.Until(() => !OrvADS.IsShowingAd, 30);
        game.Seconds(1);
        Assert.Equal((watches ? Bonus : 0, false, true), (PlayerManager.Gold, offer.ActiveSelf, CanGoOn));
    }

    [Fact]
    public void Auto_mode_leaves_the_grades_screen_by_itself()
    {
        Finish(Land.areas[1], Hard);
        Game.autoModeEnabled = true;
        game.Until(() => CanGoOn);
        game.Seconds(Game.Def.AutoModeDef.gradeContinueTime - 0.5f);
        Assert.True(CanGoOn);
        game.Until(UI.IsInScreenGame);
        Assert.Equal(Bonus, PlayerManager.Gold);
    }

    [Fact]
    public void Loot_without_room_is_offered_in_the_hub()
    {
        Finish(Land.areas[1], Hard);
        PlayerManager.SetGearInventoryRowCount(0);
        Game.currentStats!.collectedLoot.Add(new ChestInst { defId = 1, level = 1 });
        game.Until(() => CanGoOn);
        game.Tap("SubScreenGrades/Continue");
        game.Until(() => UI.IsInScreenGame() && UI.IsSubScreenActive(UISubType.SubScreenItemTransfer));
        Assert.Equal(0, PlayerManager.GetChestCount());
    }
}
