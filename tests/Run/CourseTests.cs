using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>Runs from the hub and back.</summary>
public sealed class CourseTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    void Launch()
    {
        game.UntilInHub();
        game.SetOut();
        game.UntilInRun();
    }

    void UntilHub() => game.Until(() => Game.state == GameState.Idle && UI.IsInScreenGame() && !UI.TransitionInProgress() && !CmpTransition.IsActive);

    void Fall()
    {
        Game.player.SetCurrentHP(0);
        game.Until(() => Game.player.state == PlayerState.Dying);
    }

    [Fact]
    public void The_player_starts_a_run_and_leaves_it()
    {
        Launch();
        var start = Game.player.Position.Y;
        game.Seconds(4);
        Assert.True(Game.player.Position.Y > start + 4, "he runs by himself");
        Assert.InRange(Game.player.Position.Y, CameraController.Min.Y, CameraController.Max.Y);

        game.QuitRun();
        UntilHub();
        Assert.False(Game.player.Object.ActiveSelf);
    }

    [Fact]
    public void Finishing_an_area_pays_once_and_leads_to_the_hub()
    {
        Launch();
        Game.player.AddRunBonus(new RawAttributeBonus(Attrib.Health, 100000, 0, false));
        Game.player.ResetHP();
        for (var taps = 0; taps < 600 && !UI.IsSubScreenActive(UISubType.SubScreenGrades); taps++)
        {
            game.Swing();
            game.Steps(12);
        }
        Assert.True(UI.IsSubScreenActive(UISubType.SubScreenGrades), $"he has come {Game.currentStats!.distance} far, to {Game.player.onSection?.currentNode}");
        game.Until(() => UI.activePopup is PopupNewThing { state: UIBase.State.Active });
        game.Tap("PopupNewThing/ContinueButton");
        game.Until(() => !UI.TransitionInProgress());
        // The first press is still meant for the fight.
        game.Tap(Key.D);
        Assert.True(UI.IsSubScreenActive(UISubType.SubScreenGrades));
        game.Seconds(0.7f);
        game.Tap(Key.D);
        game.Until(() => UI.activePopup is PopupWheel_V3 { state: UIBase.State.Active });
        game.Tap("PopupWheel_V3/SkipButton");
        game.Until(UI.IsInScreenGame);
        Assert.Equal(1, PlayerManager.Stars);
        Assert.Equal(BattleSessionEndType.Quit, Game.currentStats!.sessionStats.endType);
    }

    [Fact]
    public void The_boss_appears_even_if_a_later_wave_starts()
    {
        Launch();
        Game.player.AddRunBonus(new RawAttributeBonus(Attrib.Health, 100000, 0, false));
        Game.player.ResetHP();
        var boss = new Wave
        {
            id = 99001,
            waveType = WaveType.BOSS,
            monsterSpawnArgs =
            [
                new()
                {
                    id = AI_DefManager.wavesData.waves.First(wave => wave.waveType == WaveType.BOSS).monsterSpawnArgs[0].id,
                    count = 1,
                    weight = 1,
                },
            ],
        };
        var here = Game.currentStats!.distance;
        Map.monsterSpawning!.Init(
            [boss, new Wave { id = 99002 }],
            [new AreaWave { waveId = 99001, distance = here + 2 }, new AreaWave { waveId = 99002, distance = here + 4 }]
        );
        for (var taps = 0; taps < 600 && !Game.currentBoss.Exists(); taps++)
        {
            game.Swing();
            game.Steps(12);
        }
        Assert.True(Game.currentBoss.Exists(), $"he has come {Game.currentStats.distance - here} far without meeting anybody");
    }

    /// <summary>Texts above the fight, and dust and footsteps below it.</summary>
    [Fact]
    public void A_blocked_hit_shows_its_text_and_running_has_dust_and_footsteps()
    {
        Launch();
        Game.BlockedLabel();
        game.Steps(5);
        Assert.Contains(ScreenHUD.instance!.Object.GetAllInChildren<UILabel>(false), label =>
            label.Text == Game.TEXT("ui_battle_blocked") && label is { ActiveAndEnabled: true, Alpha: > 0 }
        );
        game.Until(() => Scene.Roots.Any(root => root.ActiveSelf && root.Find("puffAnimation") is not null) && Game.player.playFootStepSFX, 3);
    }

    [Fact]
    public void The_death_of_the_hero_without_a_revive_ends_the_run()
    {
        Launch();
        game.Seconds(2);
        Fall();
        PlayerManager.AddXp(5, true);
        Assert.Equal(0, Game.currentStats!.xpEarned);
        game.Until(() => ScreenHUD.instance!.showingReviveUI);
        game.Until(() => UI.IsScreenActive(UISubType.ScreenBattleOver), 20);
        Assert.Equal(GameState.Idle, Game.state);
        Assert.Equal(BattleSessionEndType.Death, Game.currentStats!.sessionStats.endType);
        game.Until(() => !UI.TransitionInProgress());
        game.Tap(Key.Space);
        UntilHub();
        PlayerManager.AddXp(5, true);
        Assert.Equal(5, PlayerManager.CurrentClassInst!.currentXp);
    }

    [Fact]
    public void Gems_revive_the_hero_and_the_next_time_costs_more()
    {
        Launch();
        PlayerManager.ModifyGems(1000);
        var cost = Game.GetCurrentGemReviveCost();
        game.Seconds(2);
        Fall();
        game.Until(() => ScreenHUD.instance!.showingReviveUI);
        game.Seconds(1);
        game.Tap("ScreenHUD/GemCostButton");
        game.Until(() => Game.player.state == PlayerState.Alive && !Game.player.inRefillLife, 20);
        Assert.Equal(1000 - cost, PlayerManager.Gems);
        Assert.Equal(Game.player.GetMaxHP(), Game.player.GetCurrentHP());
        Assert.Equal(cost + 1, Game.GetCurrentGemReviveCost());
        var place = Game.player.Position.Y;
        game.Seconds(2);
        Assert.True(Game.player.Position.Y > place, "the run goes on");
    }
}
