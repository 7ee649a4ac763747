using Emberway.Tests.Run;

namespace Emberway.Tests.Minigames;

/// <summary>A player who leaves a minigame early, and taps the button more than once.</summary>
public sealed class GivingUpTests : StageTest
{
    const int Range = 0;
    const int Chests = 1;
    const int Mine = 2;

    /// <summary>Plays until something has been won, and returns the points.</summary>
    int Win(IMiniGame play)
    {
        switch (play)
        {
            case Archery archery:
                game.Until(() => archery.info is { initialized: true, inRoundTransition: false }, 20);
                archery.info.currentScore = 50;
                return 50;
            case ChooseChestMinigame chests:
                game.Until(() => chests.Info.state == ChooseChestState.Ready, 40);
                var coin = chests.Chests.First(chest => chest.Content == ChestContentType.Coin);
                game.TapWorld((coin.WorldPosition + Game.Def.chooseChestVisualDefs.chestColliderOffset).Vec2());
                return 5;
            default:
                var ride = (MinecartMadness)play;
                game.Until(() => ride.info is { initialized: true, currentScore: > 3 }, 30);
                return (int)ride.info.currentScore;
        }
    }

    void GiveUp()
    {
        game.QuitRun();
        game.Until(() => !UI.IsShowingSubscreen() && !UI.TransitionInProgress());
    }

    [Theory]
    [InlineData(Range)]
    [InlineData(Chests)]
    [InlineData(Mine)]
    public void Giving_up_a_minigame_twice_keeps_the_score_and_the_run(int minigame)
    {
        Hero.Invincible = false;
        var points = Win(Enter<IMiniGame>(minigame));
        GiveUp();
        game.Steps(2);
        Assert.InRange(Record(minigame).highestScore, points, points + 10);
        GiveUp();
        Leave();
        Assert.Equal((null, false, false), (MinecartMadness.current, Hero.Invincible, Hero.IsSwitchingLanes));
        Assert.Equal(1, PlayerManager.minigameData.GetTotalMinigamesPlayed());

        game.Until(() => !ScreenHUD.instance!.inScreenTransition);
        game.Seconds(2);
        game.QuitRun();
        game.UntilInHub(20);
        Launch(FirstArea());
        var start = Hero.Position.Y;
        game.Until(() => Hero.Position.Y > start + 3);
    }

    [Theory]
    [InlineData(Range)]
    [InlineData(Chests)]
    [InlineData(Mine)]
    public void Giving_up_a_minigame_before_it_has_begun_ends_it(int minigame)
    {
        Enter<IMiniGame>(minigame);
        game.Seconds(0.5f);
        game.QuitRun();
        game.Until(() => AtEntrance, 12);
    }

    [Fact]
    public void A_minigame_started_in_the_hub_can_be_repeated_and_leads_back_there()
    {
        int[] found = [Range, Chests, Mine];
        foreach (var minigame in found)
            PlayerManager.DiscoverMinigame(minigame, null);
        game.QuitRun();
        UntilHub();
        foreach (var minigame in found)
        {
            UI.ShowSubScreen(UISubType.SubScreenMain_V3);
            game.Until(() => UI.IsSubScreenActive(UISubType.SubScreenMain_V3) && !UI.TransitionInProgress());
            game.Seconds(1);
            CloseTips();
            game.Tap(
                TestGame.Find("InnerScreenMiniGames").GetAllInChildren<OrvButton>().Where(button => button.Name == "CmpMiniGameSlot").ElementAt(minigame).Object
            );
            game.Tap("InnerScreenMiniGames/Ready");
            game.Until(() => Game.InMinigame, 20);
            // Below the stage there is nothing to see.
            Assert.True(CameraController.Min.Y > Map.currentSection!.Min.Y - 0.01f);
            for (var time = 0; time < 3; time++)
            {
                if (time > 0)
                    PlayAgain();
                Win(Game.currentMinigame!);
                GiveUp();
            }
            game.Until(() => AtEntrance, 30);
            game.Tap("SubScreenMiniEntrance/Leave");
            UntilHub();
            Assert.True(Record(minigame).highestScore > 0);
        }
    }

    void UntilHub()
    {
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress() && !CmpTransition.IsActive, 20);
        game.Seconds(2);
    }

    [Fact]
    public void The_score_of_an_abandoned_minigame_survives_a_killed_game()
    {
        var points = Win(Enter<IMiniGame>(Chests));
        GiveUp();
        game.Kill();
        using var next = new TestGame(game.Folder);
        Assert.Equal(points, Record(Chests).highestScore);
    }
}
