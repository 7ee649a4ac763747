using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>A run from the hub and back.</summary>
public sealed class CourseTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_player_starts_a_run_and_leaves_it()
    {
        game.Until(() => UI.IsInScreenGame() && !UI.TransitionInProgress());
        game.Tap("ScreenGame/Play");
        game.Until(() => Game.state == GameState.Playing && UI.IsInHud() && !Game.startingGame);
        var start = Game.player.Position.Y;
        game.Seconds(4);
        Assert.True(Game.player.Position.Y > start + 4, "he runs by himself");
        Assert.InRange(Game.player.Position.Y, CameraController.Min.Y, CameraController.Max.Y);

        game.Tap("ScreenHUD/Leave");
        game.Until(() => Game.state == GameState.Idle && UI.IsInScreenGame() && !UI.TransitionInProgress());
        game.Seconds(1);
        Assert.False(Game.player.Object.ActiveSelf);
    }
}
