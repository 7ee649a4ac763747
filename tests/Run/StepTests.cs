using Emberway.Engine;

namespace Emberway.Tests.Run;

/// <summary>What the game does in a step, for each game state.</summary>
public sealed class StepTests : IDisposable
{
    readonly TestGame game = new();

    public StepTests()
    {
        game.Until(() => !UI.IsShowingPopup() && UI.PopupRequests.Count == 0);
        game.Steps(30);
        game.Complaints.Clear();
        Game.currentStats = new GameStats();
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(GameState.Idle)]
    [InlineData(GameState.Playing)]
    [InlineData(GameState.Paused)]
    [InlineData(GameState.GameOver)]
    [InlineData(GameState.CreditsRoll)]
    [InlineData(GameState.Cutscene)]
    [InlineData(GameState.Quitting)]
    [InlineData(GameState.ViewingTownNode)]
    public void Every_game_state_can_be_updated_without_a_road_or_monsters(GameState state)
    {
        Game.SetGameState(state);
        game.Steps(10);
        Assert.Equal(state, Game.state);
        Assert.Empty(game.Complaints);
    }

    sealed class Thing(int life, List<string> told) : ITicklish
    {
        int lived;

        public void Tick(float dt)
        {
            told.Add($"{life}");
            lived++;
            if (life == 2)
                Game.tickables.Add(new Thing(9, told));
        }

        public bool IsDead() => lived >= life;

        public void Kill() => told.Add($"{life} killed");
    }

    [Fact]
    public void Updated_objects_can_die_and_create_others_during_the_update()
    {
        var told = new List<string>();
        Game.tickables.AddRange([new Thing(1, told), new Thing(2, told)]);
        game.Steps();
        Assert.Equal(["2", "1"], told);
        told.Clear();
        game.Steps();
        Assert.Equal(["9", "2", "1 killed"], told);
        told.Clear();
        game.Steps();
        Assert.Equal(["9", "9", "2 killed"], told);
        Assert.Equal(2, Game.tickables.Count);
    }

    [Fact]
    public void A_delayed_routine_waits_while_the_run_is_paused()
    {
        var (ran, ended) = (false, false);
        System.Collections.IEnumerator Run()
        {
            ran = true;
            yield return null;
        }
        Game.SetGameState(GameState.Playing);
        Game.StartCR(Run(), () => ended = true, 1);
        game.Seconds(0.5f);
        using (Game.Pause("test"))
            game.Seconds(5);
        Assert.False(ran);
        game.Seconds(0.6f);
        Assert.True(ran && ended);
    }

    [Fact]
    public void Developers_keys_do_nothing_for_players()
    {
        Game.SetGameState(GameState.Playing);
        game.Tap(Key.K);
        game.Tap(Key.M);
        Assert.False(ScreenDebug.instaMonsterKill || ScreenDebug.disableMonsterSpawning);
        ScreenDebug.IsDeveloper = true;
        game.Tap(Key.K);
        game.Tap(Key.M);
        Assert.True(ScreenDebug.instaMonsterKill && ScreenDebug.disableMonsterSpawning);
    }

    [Theory]
    [InlineData(0.5f, 0.3f, false)]
    [InlineData(0.1f, 0, true)]
    [InlineData(0, 0, false)]
    public void A_timer_reports_once_that_it_has_run_out(float timer, float left, bool now)
    {
        Assert.Equal(now, Game.DecrementTimer(ref timer, 0.2f));
        Assert.Equal(left, timer, 5);
    }

    [Theory]
    [InlineData(1, -25)]
    [InlineData(0.5f, -12)]
    public void Objects_lower_on_the_screen_are_drawn_in_front(float height, int order)
    {
        var item = new SceneObject();
        item.Transform.Position = new(0, height, 0);
        Assert.Equal(order, Game.GetSortOrderDepending(item.Transform));
    }
}
