using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Hud;

/// <summary>Each way to end a run has its own screen, which shows the results and leads back to the hub.</summary>
public sealed class ResultsTests : HudTest
{
    [Theory]
    [InlineData(BattleSessionEndType.DungeonComplete, UISubType.ScreenDungeonComplete)]
    [InlineData(BattleSessionEndType.RushComplete, UISubType.ScreenRaidComplete)]
    public void A_victory_shows_its_results_and_leads_to_the_hub(BattleSessionEndType end, UISubType screen)
    {
        ScreenDungeonComplete.lastDungeon = new DungeonDef { dungeonId = DungeonId.ForestTemple };
        Rushes.currentActiveRush = DefManager.GetRushDef(RushId.ShiftingSands);
        End(end, screen);
        Assert.Equal(("00:12:25", "87", "+3,210"), (Value(screen, "Time"), Value(screen, "Kills"), Value(screen, "Earned")));
        Leave($"{screen}/Okay");
        Assert.False(ScreenDungeonComplete.wipedIn);
    }

    [Fact]
    public void A_defeat_shows_its_results_and_leads_to_the_hub_even_without_its_animation()
    {
        var (health, dps) = (Game.player.GetMaxHP(), Game.player.GetAttributeValue(Attrib.DPS));
        Game.player.AddStatusEffect(new StatusEffect(StatusEffectType.RunBoost, null, 1));
        Game.player.AddStatusEffect(new StatusEffect(StatusEffectType.Bloodlust, null, 1));
        Game.player.RefreshAttributes();
        End(BattleSessionEndType.Death, UISubType.None);
        Assert.Equal((health, dps), (Game.player.GetMaxHP(), Game.player.GetAttributeValue(Attrib.DPS)));
        var screen = UISubType.ScreenBattleOver;
        Assert.Equal(("1,234", "00:12:25", "+3,210"), (Value(screen, "Distance"), Value(screen, "Time"), Value(screen, "Earned")));
        foreach (var row in Game.Def.uiAnimations.rawData.Where(row => row.type == UIAnimationType.EmberOfLightExpload))
            row.frameCount = 0;
        Leave("ScreenBattleOver/ContinueButton");
    }

    [Fact]
    public void The_ember_on_the_defeat_screen_is_animated_without_a_gap()
    {
        Game.EndGame(BattleSessionEndType.Death, forced: false, UISubType.None, instant: false);
        game.Until(() => Burns("CmpEmber"));
        game.Until(() =>
        {
            Assert.True(Burns("CmpEmber") || Burns("TopAnimationLoop"));
            return Scene.Find("ContinueButton") is { ActiveInTree: true };
        });
        Assert.True(Burns("TopAnimationLoop"));
    }

    static bool Burns(string ember) => Scene.Find(ember) is { ActiveInTree: true } item && item.Get<UISprite>() is { Sprite: not "", FinalAlpha: > 0 };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_fallen_hero_turns_into_the_ember_of_the_results(bool inDungeon)
    {
        if (inDungeon)
            Game.EnterCurrentDungeon(DungeonId.ForestTemple);
        Hero.Invincible = false;
        Hero.RemoveStatusEffectType(StatusEffectType.Invulnverable);
        Hero.SetCurrentHP(0);
        game.Until(() => Hud.showingReviveUI);
        Hud.SkipRevive();
        game.Until(() => Burns("EmberFadeIn"), 20);
        var ember = Part<UISprite>("EmberFadeIn");
        Assert.InRange(ember.FinalAlpha, 0.01f, 0.2f);
        game.Until(() =>
        {
            Assert.True(Burns("EmberFadeIn") || Burns("CmpEmber"));
            return Burns("CmpEmber");
        });
        Assert.Equal(1, ember.Alpha);
        Assert.Equal(ember.Transform.Position, TestGame.Find("CmpEmber").Transform.Position);

        game.Until(() => Scene.Find("ContinueButton") is { ActiveInTree: true });
        game.Seconds(1);
        Leave("ScreenBattleOver/ContinueButton");
        Launch(FirstArea());
        Assert.False(Burns("EmberFadeIn"));
    }

    [Fact]
    public void A_defeat_can_be_followed_by_the_same_run_for_its_energy()
    {
        var area = Game.currentStartGameParams!.area;
        End(BattleSessionEndType.Death, UISubType.None);
        // The template hides the button.
        UI.activeScreen!.Object.GetAllInChildren<Transform>(true).First(part => part.Name == "RetryButton").Object.SetActive(true);
        var energy = PlayerManager.Energy;
        PlayerManager.ModifyEnergy(-energy, canGoOverCap: false);
        game.Tap("RetryButton");
        game.Seconds(1);
        Assert.True(UI.IsScreenActive(UISubType.ScreenBattleOver));
        PlayerManager.ModifyEnergy(energy, canGoOverCap: true);
        game.Tap("RetryButton");
        game.Until(() => Game.state == GameState.Playing && UI.IsInHud(), 20);
        Assert.True(PlayerManager.Energy < energy);
        Assert.Equal(area, Game.currentStartGameParams!.area);
    }

    [Fact]
    public void An_advert_after_a_season_raid_adds_season_currency()
    {
        var week = ServerManager.CurrentDateTime;
        while (LiveCalendar.At(week).raid!.specialEvent.Length == 0)
            week = week.AddDays(7);
        LiveOps.SetLiveOpsInstance(LiveCalendar.At(week));
        Game.currentStartGameParams!.type = StartGameType.Raid;
        SpecialEventCompletion.Instance!.Earn(50, counts: true);
        End(BattleSessionEndType.Death, UISubType.None);
        game.Until(() => Scene.Find("SpecialEventBonusButton") is { ActiveInTree: true }, 20);
        game.Seconds(1);
        Assert.Equal("50", Value(UISubType.ScreenBattleOver, "SpecialEventCurrency"));
        game.Tap("SpecialEventBonusButton");
        game.Until(() => SpecialEventCompletion.Instance!.currency > 50, 60);
        game.Seconds(1);
        var brought = SpecialEvent.Instance!.watchAddCurrency;
        Assert.Equal((50 + brought, $"{50 + brought}"), (SpecialEventCompletion.Instance!.currency, Value(UISubType.ScreenBattleOver, "SpecialEventCurrency")));
    }

    [Fact]
    public void The_shown_experience_equals_the_gain_of_the_level_bar()
    {
        PlayerManager.CurrentClassInst!.currentXp = 10.6f;
        Assert.Equal(2, new ScreenBattleOver.Content(new GameStats { xpEarned = 1.5f }, [], []).xpEarned);
    }

    void End(BattleSessionEndType end, UISubType screen)
    {
        var (run, before) = (Game.currentStats!, PlayerManager.GetChestCount());
        (run.distance, run.time, run.kills, run.goldEarned) = (1234, 745, 87, 3210);
        run.AddLoot(new ChestInst { defId = 3 });
        Game.EndGame(end, forced: false, screen, instant: false);
        var shown = screen == UISubType.None ? UISubType.ScreenBattleOver : screen;
        game.Until(() => UI.IsScreenActive(shown) && !UI.TransitionInProgress(), 20);
        game.Seconds(1);
        Assert.Equal(before + 1, PlayerManager.GetChestCount());
    }

    static string Value(UISubType screen, string line) => TestGame.Find($"{screen}/TopInfo_{line}Val").Get<UILabel>()!.Text;

    void Leave(string button)
    {
        game.Tap(button);
        game.Until(() => Game.state == GameState.Idle && UI.IsInScreenGame() && !UI.TransitionInProgress(), 20);
    }
}
