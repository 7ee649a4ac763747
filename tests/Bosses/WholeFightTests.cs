using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Bosses;

/// <summary>The fight at the end of the meadow in the real game, from the hero's arrival on.</summary>
public sealed class WholeFightTests : RunTest
{
    const int Patchtooth = 87;

    const int Queen = 10;

    static bool Talks => UI.IsPopupActive(UISubType.PopupDialog);

    BossHandler GoToBoss(int id = Patchtooth)
    {
        Game.MiniCleanup();
        BossExhibit.GoTo(id);
        game.Until(() => BossExhibit.HasMet(true), 60);
        return Game.currentBoss!;
    }

    [Fact]
    public void The_death_of_a_boss_ends_the_run_and_leaves_nothing_behind()
    {
        var boss = GoToBoss();
        Assert.False(Game.playerCanUseInput);
        game.Until(() => boss.playedIntro, 3);
        Assert.True(Game.playerCanUseInput);
        boss.monster.InstaKill();
        var time = Game.currentStats!.time;
        game.Seconds(1);
        Assert.False(Game.playerCanUseInput);
        // A super form that ends now brings no buttons.
        ScreenHUD.instance!.InitiateScreenTransition(ScreenHUD.HUDScreenTransitions.SuperEnd);
        game.Seconds(3);
        Assert.Equal(ScreenHUD.SHOW_NOTHING, ScreenHUD.currentMask);
        game.Until(() => Game.currentStats!.showedAreaComplete, 25);
        Assert.Equal((true, null), (Game.playerCanUseInput, Game.currentBoss));
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenGrades), 5);
        Assert.Equal(time, Game.currentStats.time, 0.1f);

        Game.EndGame(BattleSessionEndType.Quit, forced: false, UISubType.None, instant: true);
        game.Seconds(2);
        Assert.False(boss.Exists() && boss.Object.ActiveInTree);
    }

    [Fact]
    public void A_death_during_the_entrance_still_leads_to_the_fight()
    {
        var boss = GoToBoss();
        Hero.Invincible = false;
        Hero.AddStatusEffect(new StatusEffect(StatusEffectType.Life, Hero, 1));
        Hero.SetCurrentHP(0);
        // Otherwise the boss would make its entrance before the hero has fallen.
        boss.StopRoutines();
        game.Until(() => Hero.state == PlayerState.Alive && Hero.GetCurrentHP() > 0 && boss.playerSeen && !Hero.inRefillLife, 20);
        Hero.Invincible = true;
        Assert.True(boss.playedIntro && Game.playerCanUseInput);
        game.Until(() => boss.currentState is not null, 2);
        game.Until(() => boss.monster.TakeDamage(new DamageData { amount = 10 }, null), 3);
    }

    [Fact]
    public void A_boss_waits_until_a_hero_who_gets_up_has_read_its_first_words()
    {
        var boss = GoToBoss(Queen);
        game.Until(() => Talks);
        Hero.Invincible = false;
        Hero.AddStatusEffect(new StatusEffect(StatusEffectType.Life, Hero, 1));
        Hero.SetCurrentHP(0);
        game.Until(() => Hero.state != PlayerState.Alive);
        // The first answer alone doesn't end a dialogue.
        game.Until(() => PopupDialog.showingDialogEnd, 20);
        game.Tap("PopupDialog/NextButton");
        game.Until(() => Hero.state == PlayerState.Alive && !Hero.inRefillLife, 20);
        Hero.Invincible = true;
        game.Seconds(5);
        Assert.Equal((true, false, null), (Talks, boss.playedIntro, boss.currentState));
        game.Until(
            () =>
            {
                game.Tap(Key.Escape);
                return boss.playedIntro;
            },
            30
        );
        game.Until(() => boss.monster.TakeDamage(new DamageData { amount = 10 }, null), 10);
    }

    [Fact]
    public void A_revive_offered_during_the_first_words_of_a_boss_can_be_seen_and_used()
    {
        var boss = GoToBoss(Queen);
        game.Until(() => Talks);
        Hero.Invincible = false;
        Hero.SetCurrentHP(0);
        game.Until(() => ScreenHUD.instance!.showingReviveUI, 10);
        game.Seconds(1.5f);
        Assert.False(Talks || DialogueTreeManager.dialogueActive);
        game.Tap("ScreenHUD/WatchAdButton");
        game.Until(() => !OrvADS.IsShowingAd);
        game.Until(() => Hero.state == PlayerState.Alive && !Hero.inRefillLife, 15);
        Hero.Invincible = true;
        game.Until(() => boss.playedIntro, 5);
        game.Until(() => boss.monster.TakeDamage(new DamageData { amount = 10 }, null), 10);
    }

    [Fact]
    public void A_revived_hero_can_finish_the_boss()
    {
        var boss = GoToBoss();
        game.Until(() => boss.playedIntro, 3);
        Fight(() => boss.monster.CurrentHPRatio < 0.9f, 60);
        Hero.Invincible = false;
        Hero.SetCurrentHP(1);
        game.Until(() => ScreenHUD.instance!.showingReviveUI, 40);
        var left = boss.monster.CurHP;
        game.Seconds(1.5f);
        game.Tap("ScreenHUD/WatchAdButton");
        game.Until(() => !OrvADS.IsShowingAd);
        game.Until(() => Hero.state == PlayerState.Alive && !Hero.inRefillLife, 15);
        Assert.InRange(boss.monster.CurHP, 1, left);

        Hero.ResetHP();
        var risenWith = Hero.GetCurrentHP();
        game.Until(() => Hero.GetCurrentHP() < risenWith, 30);
        Hero.Invincible = true;
        Fight(() => !boss.monster.IsAlive(), 400);
        game.Until(() => Game.currentStats!.collectedLoot.Any(loot => loot is GearInstance or ChestInst), 8);
        game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenGrades), 30);
    }

    [Fact]
    public void A_new_run_after_an_abandoned_boss_fight_accepts_input()
    {
        var boss = GoToBoss();
        boss.monster.InstaKill();
        game.Seconds(2);
        Launch(FirstArea());
        Assert.Equal((true, null), (Game.playerCanUseInput, Game.currentBoss));
        game.TapWorld(Hero.Position + new System.Numerics.Vector2(1.5f, 1));
        game.Until(() => Hero.IsAttacking, 2);
    }
}
