using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

/// <summary>Taps that go on at one place while something else appears there.</summary>
public sealed class TapSeriesTests : InterfaceFixture
{
    readonly List<string> clicked = [];

    sealed class Button : Component, IUIEvents
    {
        public List<string> Clicked = [];

        public object? Meaning => Name;

        public void OnClick() => Clicked.Add(Name);
    }

    SceneObject Make(string name, int x = 0)
    {
        var button = MakeSprite("red", 20, 20, new(x, 0)).Object;
        button.Name = name;
        button.Add<BoxCollider2D>();
        button.Add<Button>().Clicked = clicked;
        // Colliders get their size when their widget is activated.
        button.SetActive(false);
        button.SetActive(true);
        return button;
    }

    void Tap(int times, float rest, float x = 0)
    {
        for (var i = 0; i < times; i++)
        {
            Click(x, 0);
            Steps((int)(rest * 60));
        }
    }

    [Theory]
    [InlineData(1, 0.5f, false)]
    [InlineData(1, 0.65f, true)]
    [InlineData(3, 0.65f, false)]
    [InlineData(3, 0.85f, true)]
    public void Something_new_answers_after_a_pause(int taps, float rest, bool answers)
    {
        var old = Make("Upgrade");
        Tap(taps - 1, 0.2f);
        Tap(1, rest);
        old.SetActive(false);
        Make("Sell");
        Tap(1, 0);
        Assert.Equal(answers, clicked.Contains("Sell"));
    }

    [Fact]
    public void Something_new_answers_a_player_who_insists_for_two_seconds()
    {
        Tap(3, 0.2f);
        Make("Sell");
        Tap(9, 0.2f);
        Assert.Empty(clicked);
        Tap(2, 0.2f);
        Assert.NotEmpty(clicked);
    }

    [Fact]
    public void The_same_again_and_what_stood_there_from_the_beginning_answer_at_once()
    {
        var (first, _) = (Make("Row"), Make("Flask", 20));
        Tap(2, 0.1f, 8);
        first.SetActive(false);
        Make("Row");
        Tap(1, 0.1f, 8);
        Tap(1, 0.1f, 12);
        Assert.Equal(["Row", "Row", "Row", "Flask"], clicked);
    }

    [Fact]
    public void What_stood_there_while_clicks_were_held_back_answers_at_once_afterwards()
    {
        Make("Flask");
        using (UIPointer.Block("show"))
            Tap(2, 0.2f);
        Assert.Empty(clicked);
        Tap(1, 0);
        Assert.Equal(["Flask"], clicked);
    }
}
