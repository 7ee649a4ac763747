namespace Emberway.Tests.Hud;

/// <summary>Signs and outposts ask the player; only the first answer counts.</summary>
public sealed class RoadsideTests : HudTest
{
    static SplitAreaChoiceNC Fork() =>
        new()
        {
            nodeChoicesIds =
            [
                .. Map.CurrentMap!.mapNodeDefs!.Where(node => node is not null).GroupBy(node => node!.areaId).Skip(1).Take(2).Select(area => area.First()!.id),
            ],
            leftSignPath = MapPathType.Left,
            rightSignPath = MapPathType.Right,
        };

    float Walked()
    {
        var place = Hero.Position.Y;
        game.Seconds(1);
        return Hero.Position.Y - place;
    }

    [Fact]
    public void A_fork_holds_the_hero_until_the_first_tap_on_a_sign()
    {
        Hero.StopWalking(0);
        var fork = Fork();
        Hud.ShowAreaSignUI(fork);
        game.Seconds(1);
        Assert.Equal(0, Walked());
        game.Tap("CmpAreaSplitChoice/SignRight");
        game.Tap("CmpAreaSplitChoice/SignLeft");
        Assert.True(Walked() > 0.5f);
        Assert.Equal(fork.nodeChoicesIds[1], Map.nextSection!.currentNode!.id);
    }

    [Fact]
    public void A_fork_that_leads_nowhere_known_lets_the_hero_go()
    {
        Hero.StopWalking(0);
        Hud.ShowAreaSignUI(new SplitAreaChoiceNC { nodeChoicesIds = [1] });
        Assert.True(Walked() > 0.5f);
        Assert.Contains(game.Complaints, told => told.Contains("fork"));
    }

    [Fact]
    public void Outpost_buttons_continue_or_quit_the_run()
    {
        UntilStill();
        Hud.ShowElementBits(ScreenHUD.HUDElementType.None);
        Hud.OnOutpostCentered(false);
        game.Until(() => ScreenHUD.currentMask == ScreenHUD.HUDElementType.OutpostContainer);
        game.Tap("ScreenHUD/OutpostContinue");
        Assert.True(Hero.leavingOutpost);
        game.Seconds(1);
        Assert.False(IsShown("OutpostContainer"));

        Hero.leavingOutpost = false;
        Hero.onSection!.currentNode!.emberprints.Add(new EmberprintNC { state = NodeComponent.State.Active });
        Hud.OnOutpostCentered(false);
        UntilStill();
        game.Tap("ScreenHUD/OutpostQuit");
        game.Until(() => Game.state == GameState.Idle && UI.IsInScreenGame(), 20);
        Assert.Equal(BattleSessionEndType.Quit, Game.currentStats!.sessionStats.endType);
    }
}
