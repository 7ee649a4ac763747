/*
 * Drives the level selection screen as a player would, through taps and keys, and compares its
 * labels and buttons with the player's profile. Tests first write energy, gems or progress into
 * the saved profile, then open the screen for an area and read what it shows. Closing and
 * reopening it lets one test check several profile states in turn. The profile, the map
 * definitions and the live settings are shared global state, so the order of changes within a test
 * matters.
 */
using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.World;

public sealed class LevelSelectTests : PopupTest
{
    // Soon after the start, a new player's energy is filled once more.
    public LevelSelectTests() => game.Seconds(1);

    static PlayerData Profile => PlatformManager.saveData!.playerData;

    static MapZoneDef Land => Game.Def.AdventureMap.mapZoneDefs[0];

    static string Said(string part) => TestGame.Find($"SubScreenLevelSelect_V3/{part}").Get<UILabel>()!.Text;

    /// <summary>
    /// Searches inactive children as well, so a hidden part gives false, while a name that doesn't
    /// exist throws.
    /// </summary>
    static bool Shown(string part) => UI.activeSubscreen!.Object.GetAllInChildren<Transform>().First(child => child.Name == part).Object.ActiveInTree;

    /// <summary>
    /// Energy changes by amounts, so the target is turned into a difference: from 30 to 12 means
    /// -18.
    /// </summary>
    static void SetEnergy(int energy) => PlayerManager.ModifyEnergy(energy - PlayerManager.Energy, false);

    void Open(MapZoneArea area)
    {
        UI.ShowLevelSelectPopup(area, area.def, Land, MapModeDifficulty.Normal);
        game.Until(() => UI.IsShowingSubscreen() && !UI.TransitionInProgress());
    }

    /// <summary>
    /// Expects the confirmation popup, dismisses it with Escape and gives the screen below two
    /// steps to settle.
    /// </summary>
    void Decline()
    {
        Opened(UISubType.PopupConfirm);
        game.Tap(Key.Escape);
        Closed();
        game.Steps(2);
    }

    void Leave()
    {
        game.Tap(Key.Escape);
        game.Until(() => !UI.IsShowingSubscreen());
    }

    [Fact]
    public void The_play_button_needs_enough_energy_and_a_run_is_paid_once()
    {
        var cost = Land.areas[0].difficulties[0].energyCost;
        // One short of the price: the button must ask instead of starting, and no energy may be
        // taken.
        SetEnergy(cost - 1);
        Open(Land.areas[0]);
        Assert.False(Shown("Highlight"));
        game.Tap("PlayButton");
        Decline();
        Assert.Equal(cost - 1, PlayerManager.Energy);

        // The screen is still open and has to notice the new energy. Twice the price also makes a
        // second payment possible, so that it would show.
        SetEnergy(2 * cost);
        Assert.True(Shown("Highlight"));
        var play = TestGame.Find("PlayButton").Get<OrvButton>()!;
        // Two clicks with no step between them must be charged as one, leaving 2 * cost - cost.
        play.OnClick();
        play.OnClick();
        game.Until(() => Game.state == GameState.Playing);
        Assert.Equal((cost, Land.areas[0].def), (PlayerManager.Energy, Game.currentStartGameParams!.area));
    }

    [Fact]
    public void Runs_cost_more_energy_after_a_legendary_reset_up_to_a_limit()
    {
        var run = Land.areas[0].difficulties[0];
        Profile.legendaryEnergyCostAdd = 2;
        // The surcharge has no effect before the first legendary reset is counted.
        Assert.Equal(run.energyCost, run.GetRunCost(Land.id));
        Profile.legendaryCount = 3;
        Open(Land.areas[0]);
        Assert.Equal(($"{run.energyCost + 2}", "Normal +3"), (Said("EnergyCostLabel"), Said("DifficultyValueLabel")));
        Profile.legendaryEnergyCostAdd = 500;
        // However large the surcharge, the price stops at that of the last difficulty in the last
        // area of the map.
        Assert.Equal(Game.Def.AdventureMap.mapZoneDefs[^1].areas[^1].difficulties[^1].energyCost, run.GetRunCost(Land.id));
    }

    [Fact]
    public void The_energy_cost_of_an_open_level_follows_the_weekend()
    {
        Open(Land.areas[0]);
        var full = Said("EnergyCostLabel");
        // Changed while the screen is open, so the label must refresh without being reopened.
        LiveOps.inst!.globalSettings!.energyCostMult = 0.5f;
        game.Steps(2);
        Assert.Equal($"{Land.areas[0].difficulties[0].GetRunCost(Land.id)}", Said("EnergyCostLabel"));
        Assert.NotEqual(full, Said("EnergyCostLabel"));
    }

    [Fact]
    public void The_first_run_boost_of_a_day_is_free_and_the_next_costs_gems()
    {
        Profile.dailyFreeBoostsLeft = 1;
        Open(Land.areas[0]);
        game.Tap("BoostSaleButton");
        Assert.Equal((true, 0, true), (PlayerManager.HasPendingRunBoost, Profile.dailyFreeBoostsLeft, Shown("BoostActiveButton")));
        Leave();

        // Uses up the free boost, since a pending one would leave nothing to buy.
        PlayerManager.UsePendingRunBoost();
        // One gem too few leads to the popup; the single gem added later makes the purchase
        // possible and leaves zero.
        PlayerManager.ModifyGems(DefManager.globalPlayerDataFile.boostGemCost - 1);
        Open(Land.areas[0]);
        game.Tap("BoostBuyButton");
        Decline();
        Assert.False(PlayerManager.HasPendingRunBoost);
        PlayerManager.ModifyGems(1);
        game.Tap("BoostBuyButton");
        // The bought boost and the spent gems must both outlast a restart.
        Restart();
        Assert.Equal((true, 0), (PlayerManager.HasPendingRunBoost, PlayerManager.Gems));
    }

    [Fact]
    public void The_area_reward_shows_an_ability_before_a_relic_and_nothing_once_both_are_owned()
    {
        var area = Game
            .Def.AdventureMap.mapZoneDefs.SelectMany(zone => zone.areas)
            .First(area => DefManager.GetAbilityUnlock(MapModeDifficulty.Normal, area.id) is not null);
        var (ability, relic) = (DefManager.GetAbilityUnlock(MapModeDifficulty.Normal, area.id)!, AI_DefManager.relicsData.relics[0]);
        // The area now offers both rewards, so the title tells which one goes first.
        Profile.mapCompletion.relicOpportunities = [new RelicOpportunity { areaId = area.id, relicId = relic.id }];
        Open(area);
        Assert.Equal(ability.LocalizedName, Said("AreaRewardDescriptionTitle"));
        Leave();
        // Owning the ability moves the relic up; once that is collected as well, the reward panel
        // disappears.
        Wearer.AddAbilityInst(
            new AbilityInst
            {
                classDefId = Wearer.classDefId,
                abilityDefId = ability.id,
                level = 1,
            },
            false
        );
        Open(area);
        Assert.Equal(relic.Name, Said("AreaRewardDescriptionTitle"));
        Leave();
        Profile.mapCompletion.relicOpportunities[0].collected = true;
        Open(area);
        Assert.False(Shown("AreaRewardPaperBG"));
        Leave();

        UI.ShowLevelSelectPopup(area, area.def, Land, MapModeDifficulty.Legendary);
        // Nothing is expected to open here, so a fixed pause replaces the helper, which would wait
        // for the screen.
        game.Seconds(0.5f);
        Assert.False(UI.IsShowingSubscreen());
    }
}
