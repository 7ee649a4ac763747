using System.Text.RegularExpressions;
using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.World;

public sealed class MapTabTests : PopupTest
{
    static PlayerData Profile => PlatformManager.saveData!.playerData;

    static MapZoneDef[] Lands => Game.Def.AdventureMap.mapZoneDefs;

    static bool WallStands => InnerScreenBattle.instance!.Object.GetAllInChildren<UISprite>(true).Any(wall => wall.Name == "Wall" && wall.Object.ActiveSelf);

    static float HeroHeight => TestGame.Find("CmpNodeSelection").Transform.Parent!.Parent!.LocalPosition.Y;

    static float HeightOf(MapZoneDef land, MapZoneArea area) => land.localPos.Y + area.localPos.Y;

    public MapTabTests()
    {
        SeenFlags.currentFlags = ~(SeenFlag)0;
        OrvADS.HasAdverts = false;
        PlatformManager.saveData!.playerData.dailyWheelsLeft = 0;
        Profile.mapCompletion.collectedSlotSpins = [.. Lands.SelectMany(land => land.areas).Select(area => area.id)];
    }

    static void Complete(IEnumerable<MapZoneArea> areas, params MapModeDifficulty[] difficulties)
    {
        foreach (var area in areas)
            Array.ForEach(difficulties, difficulty => Profile.mapCompletion.CompletedArea(area.id, difficulty, out _));
        Profile.mapCompletion.relicOpportunities.Clear();
        InnerScreenBattle.instance!.Init();
    }

    void SetOutForTheWall()
    {
        Complete(Lands[0].areas[..^1], MapModeDifficulty.Normal);
        game.Steps(2);
        game.SetOut();
        game.UntilInRun();
    }

    /// <summary>Confirms all announcements until the condition is met.</summary>
    void GoOnUntil(Func<bool> holds) =>
        game.Until(
            () =>
            {
                if (UI.activePopup is PopupNewThing or null && (UI.activePopup ?? UI.activeSubscreen) is { state: UIBase.State.Active })
                    game.Tap(Key.Escape);
                return holds();
            },
            30
        );

    [Fact]
    public void The_map_wall_falls_when_the_player_sees_it_and_the_next_area_opens()
    {
        SetOutForTheWall();
        Game.FinishLevel();
        GoOnUntil(UI.IsInScreenGame);
        game.Seconds(10);
        Assert.True(UI.IsShowingPopup() && WallStands);

        InnerScreenBattle.instance!.Init();
        GoOnUntil(() => !InnerScreenBattle.instance.inTransition);
        Assert.Equal((false, HeightOf(Lands[1], Lands[1].areas[0])), (WallStands, HeroHeight));
        game.Seconds(0.5f);
        game.SetOut();
        game.Until(UI.IsInHud);
        Assert.Equal(Lands[1].areas[0], Game.currentStartGameParams!.zoneArea);
    }

    [Fact]
    public void The_map_wall_stays_after_an_abandoned_run()
    {
        SetOutForTheWall();
        Game.StartCR(Game.VoluntaryExitCR(showAd: false, fullscreenWipe: true));
        game.Until(UI.IsInScreenGame);
        Assert.Equal((true, false), (WallStands, InnerScreenBattle.instance!.inTransition));
    }

    [Fact]
    public void The_hero_on_the_map_stands_at_the_next_area_of_each_difficulty()
    {
        Complete(Lands[0].areas[..2], MapModeDifficulty.Normal);
        Assert.Equal(HeightOf(Lands[0], Lands[0].areas[2]), HeroHeight);
        game.Tap("HardButton");
        game.Until(() => !InnerScreenBattle.instance!.inTransition);
        Assert.Equal(HeightOf(Lands[0], Lands[0].areas[0]), HeroHeight);
    }

    [Fact]
    public void A_declined_legendary_reset_is_not_offered_again_but_still_possible()
    {
        Complete(Lands.SelectMany(land => land.areas), MapModeDifficulty.Normal, MapModeDifficulty.Hard, MapModeDifficulty.Heroic);
        Opened(UISubType.PopupConfirm);
        var offer = TestGame.Find("PopupConfirm/Body").Get<UILabel>()!;
        Assert.True(offer.Tags && offer.Corners.Bounds.Min.Y > TestGame.Find("PopupConfirm/No").Get<UISprite>()!.Corners.Bounds.Max.Y);
        game.Tap("PopupConfirm/No");
        Closed();
        InnerScreenBattle.instance!.Init();
        game.Seconds(1);
        Assert.False(UI.IsShowingPopup());

        var points = Wearer.skillPoints;
        game.Tap("LegendaryButton");
        Opened(UISubType.PopupConfirm);
        var promisedCost = int.Parse(Regex.Match(TestGame.Find("PopupConfirm/Body").Get<UILabel>()!.Text, @"costs (\d+) energy").Groups[1].Value);
        game.Tap("PopupConfirm/Yes");
        Restart();
        Assert.Equal((1, 0, 60, points + 10, 109), (Profile.legendaryCount, PlayerManager.Stars, PlayerManager.Gems, Wearer.skillPoints, DefManager.MaxLevel));
        Assert.Equal(Profile.mapCompletion.relicOpportunities.Count, PlayerManager.FreeRelics);
        Assert.True(TestGame.Find("ScreenGame/GamesButton").ActiveSelf);
        Assert.All(Lands, land => Assert.All(land.areas, area => Assert.All(area.difficulties, run => Assert.Equal(promisedCost, run.GetRunCost(land.id)))));
    }

    [Fact]
    public void The_star_bar_opens_the_list_of_milestones()
    {
        Complete(Lands[0].areas, MapModeDifficulty.Normal);
        game.Tap("StarBar_Icon");
        Opened(UISubType.PopupMilestones_V3);
        var locks = UI.activePopup!.Object.GetAllInChildren<UISprite>(false).Count(sprite => sprite.Name == "Lock");
        Assert.Equal(AI_DefManager.milestoneData.defs.Count(def => def.starRequirement > Lands[0].areas.Count), locks);
    }
}
