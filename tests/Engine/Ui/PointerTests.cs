using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

public sealed class PointerTests : InterfaceFixture
{
    readonly List<string> heard = [];

    /// <summary>Records the events that it receives.</summary>
    sealed class Ear : Component, IUIEvents
    {
        public List<string> Heard = [];

        void Hear(string what) => Heard.Add($"{Name} {what}");

        public void OnPress(bool pressed) => Hear(pressed ? "press" : "release");

        public void OnClick() => Hear("click");

        public void OnDoubleClick() => Hear("double");

        public void OnLongPress() => Hear("long");

        public void OnHover(bool over) => Hear(over ? "over" : "away");

        public void OnDragStart() => Hear("start");

        public void OnDrag(Vector2 delta) => Hear($"drag {MathF.Round(delta.X)},{MathF.Round(delta.Y)}");

        public void OnDragEnd() => Hear("end");

        public void OnDragOut() => Hear("out");

        public void OnDrop(SceneObject dragged) => Hear($"drop {dragged.Name}");
    }

    UISprite MakeButton(string name, int x, int y, int depth = 0, UIPanel? panel = null, bool ear = true)
    {
        var sprite = MakeSprite("red", 20, 20, new(x, y), depth, panel?.Transform);
        sprite.Object.Name = name;
        sprite.Object.Add<BoxCollider2D>();
        if (ear)
            sprite.Object.Add<Ear>().Heard = heard;
        // Colliders get their size when their widget is activated.
        sprite.Object.SetActive(false);
        sprite.Object.SetActive(true);
        return sprite;
    }

    string Heard()
    {
        var all = string.Join("; ", heard.Where(what => !what.EndsWith("over", StringComparison.Ordinal) && !what.EndsWith("away", StringComparison.Ordinal)));
        heard.Clear();
        return all;
    }

    [Fact]
    public void A_click_needs_press_and_release_close_together_on_the_same_object()
    {
        MakeButton("A", 0, 0);
        MakeButton("B", 40, 0);
        Click(5, 5);
        Assert.Equal("A press; A release; A click", Heard());
        Press(0, 0);
        Release(3, 0);
        Assert.Equal("A press; A release; A click", Heard().Replace("; A double", ""));

        Press(0, 0);
        Move(8, 0);
        Move(40, 0);
        Release(40, 0);
        Assert.Equal("A press; A start; A drag 8,0; A drag 32,0; A out; A release; A end; B drop A", Heard());

        Press(9, 0);
        Move(12, 0);
        Release(9, 0);
        Assert.Equal("A press; A out; A release", Heard());
    }

    [Theory]
    [InlineData(-5, 6, "A click")]
    [InlineData(-7, 7, "")]
    [InlineData(8, 12, "")]
    [InlineData(12, 8, "")]
    public void A_click_may_stray_on_its_button_but_not_to_the_next_one(int from, int to, string clicked)
    {
        UICamera.Current!.ClickThreshold = 12;
        MakeButton("A", 0, 0);
        MakeButton("B", 20, 0);
        Press(from, 0);
        Move(to, 0);
        Release(to, 0);
        Assert.Equal(clicked, string.Join("; ", heard.Where(what => what.EndsWith("click", StringComparison.Ordinal))));
    }

    [Fact]
    public void Holding_is_a_long_press_and_two_quick_clicks_are_a_double_click()
    {
        MakeButton("A", 0, 0);
        Press(0, 0);
        Steps(40);
        UIPointer.CancelClick();
        Release(0, 0);
        Assert.Equal("A press; A long; A release", Heard());
        Click(0, 0);
        Click(0, 0);
        Click(0, 0);
        Assert.Equal("A press; A release; A click; A press; A release; A click; A double; A press; A release; A click", Heard());
    }

    [Fact]
    public void The_pause_before_a_press_begins_when_the_finger_was_lifted()
    {
        Press(0, 0);
        Steps(60);
        Release(0, 0);
        Steps(30);
        Press(50, 0);
        Assert.InRange(UIPointer.PauseBeforePress, 0.45, 0.6);
    }

    [Fact]
    public void The_topmost_visible_widget_receives_the_click()
    {
        var low = MakeButton("Low", 0, 0, depth: 1);
        var top = MakeButton("Top", 0, 0, depth: 2);
        var ground = Make<BoxCollider2D>("Ground");
        ground.Size = new(100, 100);
        ground.Object.Add<Ear>().Heard = heard;
        Click(0, 0);
        Assert.StartsWith("Top press", Heard());
        top.Alpha = 0;
        Click(0, 0);
        Assert.StartsWith("Low press", Heard());
        Click(30, 0);
        Assert.StartsWith("Ground press", Heard());

        var window = new SceneObject("Window", Root.Transform).Add<UIPanel>();
        window.SortingOrder = 2;
        var shield = MakeButton("Shield", 0, 0, panel: window, ear: false);
        shield.Alpha = 0;
        Click(0, 0);
        Assert.Equal("", Heard());
        window.Clip = new(50, 0, 10, 10);
        Click(0, 0);
        Assert.StartsWith("Low press", Heard());
        UIPointer.Floor = window;
        Click(0, 0);
        Assert.Equal("", Heard());
        low.Object.SetActive(false);
    }

    [Fact]
    public void A_press_on_the_interface_does_not_reach_the_world()
    {
        MakeButton("A", 0, 0);
        Press(50, 0);
        Assert.False(UIPointer.IsOnInterface);
        Move(0, 0);
        Assert.False(UIPointer.IsOnInterface);
        Release(0, 0);
        using (UIPointer.Block("launch"))
        {
            Press(0, 0);
            Assert.True(UIPointer.IsOnInterface);
            Move(50, 0);
            Release(50, 0);
            Assert.True(UIPointer.IsOnInterface);
        }
        Steps();
        Assert.False(UIPointer.IsOnInterface);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void Clicks_work_again_after_the_last_pointer_block_ends()
    {
        MakeButton("A", 0, 0);
        var (launch, wall) = (UIPointer.Block("launch"), UIPointer.Block("wall"));
        launch.Dispose();
        launch.Dispose();
        Click(0, 0);
        Assert.Equal("wall", Assert.Single(UIPointer.Blockers));
        Assert.Equal("", Heard());
        wall.Dispose();
        Press(0, 0);
        using (UIPointer.Block("fade"))
            Release(0, 0);
        Assert.Equal("A press; A release", Heard());
    }

    [Fact]
    public void A_button_that_is_switched_off_while_held_is_let_go()
    {
        var a = MakeButton("A", 0, 0);
        Press(0, 0);
        a.Object.SetActive(false);
        Steps();
        a.Object.SetActive(true);
        Release(0, 0);
        Assert.Equal("A press; A release", Heard());
    }

    [Fact]
    public void One_press_of_escape_is_used_by_one_view_only()
    {
        Input.Feed(new InputEvent(InputKind.KeyPressed, Key: Key.Escape));
        Steps();
        Assert.True(UIBackKey.UsePress());
        Assert.False(UIBackKey.UsePress());
        Steps(30);
        Assert.False(UIBackKey.UseHold());
        Input.Feed(new InputEvent(InputKind.KeyReleased, Key: Key.Escape));
        Steps();
        Assert.False(UIBackKey.UseRelease());

        Input.Feed(new InputEvent(InputKind.KeyPressed, Key: Key.Escape));
        Input.Feed(new InputEvent(InputKind.KeyReleased, Key: Key.Escape));
        Steps(2);
        Assert.True(UIBackKey.UseRelease());
    }
}
