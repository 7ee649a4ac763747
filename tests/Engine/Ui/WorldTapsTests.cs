using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

/// <summary>A button appears while the player taps on the world, now here, now there, and too rarely at one place for a series.</summary>
public sealed class WorldTapsTests : InterfaceFixture
{
    const int Guard = 50;

    sealed class NewButton : Component, IUIEvents
    {
        public int Clicks;

        public object? Meaning { get; set; }

        public double? ShownSince { get; private set; }

        protected override void OnEnable() => ShownSince = Clock.Time;

        public void OnClick() => Clicks++;
    }

    NewButton Appear(int x)
    {
        var sprite = MakeSprite("red", 20, 20, new(x, 0));
        sprite.Object.Add<BoxCollider2D>().Size = new(20, 20);
        return sprite.Object.Add<NewButton>();
    }

    /// <summary>Each tap takes 0.45 s, and every second one is at 0.</summary>
    void Fight(int taps)
    {
        for (var i = 0; i < taps; i++)
        {
            Click(i % 2 == 0 ? Guard : 0, 0);
            Steps(25);
        }
    }

    [Fact]
    public void What_appears_in_a_fight_answers_a_player_who_never_stops_after_a_while()
    {
        Fight(4);
        var advert = Appear(0);
        Fight(5);
        Assert.Equal(0, advert.Clicks);
        Fight(3);
        Assert.Equal(1, advert.Clicks);
    }

    [Fact]
    public void Where_all_taps_fall_on_one_place_what_appears_waits_no_longer()
    {
        void Insist(int taps)
        {
            for (; taps > 0; taps--)
            {
                Click(0, 0);
                Steps(15);
            }
        }

        Insist(4);
        var button = Appear(0);
        button.Meaning = "new";
        Insist(6);
        Assert.Equal(0, button.Clicks);
        Insist(3);
        Assert.NotEqual(0, button.Clicks);
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 10, 2)]
    [InlineData(-60, 0, 2)]
    public void Whoever_pauses_or_aims_beside_the_fight_is_heard_at_once_and_from_then_on(int x, int pause, int clicks)
    {
        Fight(4);
        var button = Appear(x);
        Steps(pause);
        Click(x, 0);
        Steps(10);
        Click(x, 0);
        Assert.Equal(clicks, button.Clicks);
    }
}
