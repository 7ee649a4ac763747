/*
 * Plays whole runs and lets the hero die, or nearly die, at awkward moments: at a portal, an
 * outpost door, a signpost or while leaving. The usual path is to run to the place, make the hero
 * fall, try the action, wait for the revival and then try the same action again. Waits are on game
 * conditions, most with fixed pauses around them, because popups and screen transitions take time.
 */
using System.Numerics;

namespace Emberway.Tests.World;

/// <summary>Nobody travels, asks or talks while the hero is dead, and the run always goes on afterwards.</summary>
public sealed class DeathOnTheRoadTests : OwnRoadTest
{
    static bool Asks => UI.IsPopupActive(UISubType.PopupConfirm);

    /// <summary>The hero dies, and will get up without the player's help.</summary>
    void Fall()
    {
        // Invincibility has to go and the life effect has to be in place before health reaches
        // zero, since that effect is what brings the hero back.
        Hero.Invincible = false;
        Hero.AddStatusEffect(new StatusEffect(StatusEffectType.Life, Hero, 1));
        Hero.SetCurrentHP(0);
        game.Until(() => Hero.state == PlayerState.Dying);
    }

    void GetUp()
    {
        // Being alive is not enough: the refill and the screen transition must be over too before
        // the next tap can count.
        game.Until(() => Hero.state == PlayerState.Alive && !Hero.inRefillLife && !ScreenHUD.instance!.inScreenTransition, 20);
        game.Seconds(1);
    }

    void Agree()
    {
        // Waits for the popup to finish opening, so the tap lands on a button that is ready.
        game.Until(() => Asks && !UI.TransitionInProgress());
        game.Tap("PopupConfirm/Yes");
    }

    [Fact]
    public void The_question_at_a_portal_closes_with_the_death_of_the_hero_and_is_asked_again()
    {
        Run(Court, () => Asks);
        Fall();
        game.Until(() => !Asks, 1);
        GetUp();
        // Reaching this answer requires the question to have come back by itself after the
        // revival.
        Agree();
        game.Until(() => Map.currentArea!.id == Well);
    }

    [Fact]
    public void Nothing_kills_the_hero_on_a_journey()
    {
        // The game never kills a beginner.
        PlayerManager.CurrentClassInst!.level = 10;
        Run(Court, () => Asks);
        Hero.Invincible = false;
        Agree();
        game.Until(
            () =>
            {
                if (Map.currentArea!.id == Well)
                    return true;
                // The condition doubles as the attack: each time it is checked before arrival, the
                // hero takes a hit far above any defence.
                Hero.TakeDamage(new DamageData { amount = 100_000, ignoresDefense = true }, null);
                return false;
            },
            5
        );
        game.Seconds(1);
        // Protection must also end with the journey, or the hero would stay unbeatable afterwards.
        Assert.Equal((PlayerState.Alive, false), (Hero.state, Hero.Invincible));
    }

    [Fact]
    public void A_door_at_an_outpost_opens_only_for_a_living_hero()
    {
        RunToOutpost();
        game.Seconds(2);
        Fall();
        TapDungeon();
        game.Seconds(3);
        Assert.False(Game.InDungeon);
        GetUp();
        Assert.Equal(ScreenHUD.HUDElementType.OutpostContainer, ScreenHUD.currentMask);
        EnterDungeon();
    }

    [Fact]
    public void A_sign_leads_only_a_living_hero_to_a_side_path()
    {
        PlayerManager.DiscoverMinigame(0, null);
        Run(TollRoad, () => true);
        Game.WarpToNode(Map.CurrentMap!.GetMapNode(Turning)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        game.Seconds(8);
        Fall();
        // Tapped while the hero is down, so three seconds later there must be no detour; the same
        // tap works once he is up.
        game.Tap("SignRight");
        game.Seconds(3);
        Assert.False(Map.OnDetour);
        GetUp();
        game.Seconds(2);
        game.Tap("SignRight");
        game.Until(() => Map.OnDetour, 20);
    }

    /// <summary>A hero who dies in front of a minigame can't leave it.</summary>
    [Fact]
    public void Poison_from_the_road_does_not_kill_the_hero_at_a_minigame()
    {
        // The game never kills a beginner.
        PlayerManager.CurrentClassInst!.level = 10;
        PlayerManager.DiscoverMinigame(0, null);
        Run(TollRoad, () => true);
        Game.WarpToNode(Map.CurrentMap!.GetMapNode(Turning)!, continueWalking: true, pCanUseInput: true, resetPlayer: false);
        game.Seconds(8);
        Hero.Invincible = false;
        Hero.AddStatusEffect(new StatusEffect(StatusEffectType.Poison, Hero, 10));
        game.Tap("SignRight");
        game.Until(() => Hero.Invincible);
        // Lowered after protection has begun, so a single point of poison damage would kill if it
        // still got through.
        Hero.SetCurrentHP(1);
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenMiniEntrance) && !UI.TransitionInProgress(), 20);
        game.Tap("SubScreenMiniEntrance/Leave");
        game.Until(() => !Map.OnDetour);
        Assert.Equal(PlayerState.Alive, Hero.state);
    }

    [Fact]
    public void Nobody_asks_or_dies_in_a_run_that_is_being_left()
    {
        // Stops within the portal's stopping distance but before the question appears, the moment
        // when quitting could still let it open.
        Run(Court, () => Game.currentWarpPortals.Exists(ring => Vector2.Distance(ring.Position, Hero.CenterPos) < Game.Def.warpPortalDefs.stoppingDistance));
        Assert.False(Asks);
        Game.QuitRun();
        game.Steps(2);
        Hero.Invincible = false;
        // Health is emptied when the run is already being left, which must bring up no offer to
        // revive.
        Hero.SetCurrentHP(0);
        game.UntilInHub();
        game.Seconds(2);
        Assert.False(Asks || ScreenHUD.instance!.showingReviveUI);
    }
}
