using System.Numerics;
using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Story;

/// <summary>Places on the road that teach a movement.</summary>
public sealed class TeachingTests : RunTest
{
    static SceneObject? Prompt => ScreenHUD.instance!.Object.GetAllInChildren<Transform>(false).FirstOrDefault(part => part.Name == "CmpActionPrompt")?.Object;

    static TutorialActionNC Place(TutorialActionNC.TutorialActionType type, int taps = 0) =>
        new()
        {
            tutorialAction = type,
            tapAmount = taps,
            radius = 3,
            visualMapSection = Map.currentSection,
            localPosition = Map.currentSection!.Transform.InverseTransformPoint(Game.player.Transform.Position).Vec2(),
        };

    [Fact]
    public void A_movement_tip_counts_only_taps_on_its_half_of_the_screen()
    {
        game.Until(() => UI.IsInHud());
        var action = Game.CreateTutorialAction(Place(TutorialActionNC.TutorialActionType.TapRight, 2))!;
        game.TapWorld(Game.player.Position - new Vector2(1.5f, 0));
        game.TapWorld(Game.player.Position + new Vector2(1.5f, 2));
        Assert.False(action.dead);
        game.TapWorld(Game.player.Position + new Vector2(1.5f, 2));
        game.Steps(2);
        Assert.Empty(Game.currentTutorialActions);

        // The keys do the same.
        Game.CreateTutorialAction(Place(TutorialActionNC.TutorialActionType.TapLeft, 1));
        game.Tap(Key.A);
        game.Steps(2);
        Assert.Empty(Game.currentTutorialActions);

        // When the player swaps the halves, the hint would name the wrong one.
        Game.CreateTutorialAction(Place(TutorialActionNC.TutorialActionType.TapRight, 2));
        Game.gameSettings.leftyMode = true;
        game.Steps(2);
        Assert.Empty(Game.currentTutorialActions);

        // Automatic play doesn't tap, so the hint would never go.
        Game.gameSettings.leftyMode = false;
        Game.CreateTutorialAction(Place(TutorialActionNC.TutorialActionType.TapRight, 2));
        Game.autoModeEnabled = true;
        game.Steps(2);
        Assert.Empty(Game.currentTutorialActions);
    }

    [Fact]
    public void The_prompt_for_a_charged_attack_stays_until_the_player_has_held_long_enough()
    {
        game.Until(() => UI.IsInHud());
        Game.CreateTutorialAction(Place(TutorialActionNC.TutorialActionType.Charge));
        game.Steps(2);
        Assert.NotNull(Prompt);
        game.Seconds(0.5f);
        Assert.True(TestGame.Find("CmpActionPrompt/screenFinger").Transform.Position.X > 0, "The hand shows a hold on the half that guards");
        Game.gameSettings.leftyMode = true;
        game.Steps(2);
        Assert.True(TestGame.Find("CmpActionPrompt/screenFinger").Transform.Position.X < 0, "The halves are swapped");
        Game.gameSettings.leftyMode = false;
        var right = Game.player.Position + new Vector2(1.5f, 2);
        game.PressWorld(right);
        game.Seconds(0.35f);
        game.Release();
        game.Seconds(0.2f);
        Assert.NotNull(Prompt);
        game.Seconds(1);
        game.PressWorld(right);
        game.Seconds(1.2f);
        game.Release();
        game.Until(() => Prompt is null, 1);
    }

    [Theory]
    [InlineData(1, false, 1)]
    [InlineData(2, false, 0)]
    [InlineData(1, true, 0)]
    public void Movement_tips_on_the_road_appear_only_for_beginners(int level, bool lefty, int taught)
    {
        (Game.teachesNewPlayers, Game.gameSettings.leftyMode, PlayerManager.CurrentClassInst!.level) = (true, lefty, level);
        var place = Place(TutorialActionNC.TutorialActionType.TapLeft);
        place.levelLimit = 1;
        place.Spawn();
        Assert.Equal(taught, Game.currentTutorialActions.Count);
    }

    [Fact]
    public void A_movement_prompt_disappears_with_the_end_of_the_run()
    {
        game.Until(() => UI.IsInHud());
        Game.CreateTutorialAction(Place(TutorialActionNC.TutorialActionType.SwapLeft));
        game.Steps(2);
        Assert.NotNull(Prompt);
        Game.MiniCleanup();
        Assert.Null(Prompt);
    }
}
