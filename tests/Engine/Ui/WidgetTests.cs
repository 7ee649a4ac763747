using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

public sealed class WidgetTests : InterfaceFixture
{
    [Fact]
    public void Sprites_are_stretched_tiled_sliced_or_flipped_by_their_type()
    {
        MakeSprite("arrow", at: new(0, 0));
        MakeSprite("arrow", 8, 4, new(0, 10));
        MakeSprite("arrow", 7, 3, new(0, 20)).Type = UISpriteType.Tiled;
        MakeSprite("frame", 9, 8, new(0, 30));
        MakeSprite("arrow", 4, 2, new(0, 40)).FlipX = true;
        var shown = Paint();
        Assert.Equal(".rrbb.", shown.Row(-3, 0, 6));
        Assert.Equal(".rrrrbbbb.", shown.Row(-5, 10, 10));
        Assert.Equal(".rrbbrrb.", shown.Row(-5, 20, 9));
        Assert.Equal(".bbgggggbb.", shown.Row(-6, 30, 11));
        Assert.Equal(".bbggggbb.", shown.Column(0, 25, 10));
        Assert.Equal(".bbrr.", shown.Row(-3, 40, 6));
    }

    [Fact]
    public void A_panel_that_is_never_drawn_does_not_leak_memory()
    {
        var item = MakeSprite("arrow", at: new(0, 0)).Object;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100_000; i++)
            item.SetActive(i % 2 == 1);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000);
    }

    [Theory]
    [InlineData(UIFill.Horizontal, false, "rrrr....")]
    [InlineData(UIFill.Horizontal, true, "....rrrr")]
    [InlineData(UIFill.Radial, false, "....rrrr")]
    [InlineData(UIFill.Radial, true, "rrrr....")]
    public void A_partly_filled_sprite_fills_from_its_side(UIFill fill, bool invert, string row)
    {
        var bar = MakeSprite("red", 8, 8);
        (bar.Fill, bar.FillInvert, bar.FillAmount) = (fill, invert, 0.5f);
        Assert.Equal(row, Paint().Row(-4, 1, 8));
        bar.FillAmount = float.NaN;
        Assert.Equal("........", Paint().Row(-4, 1, 8));
    }

    [Fact]
    public void An_unknown_sprite_name_shows_nothing_and_is_logged_once()
    {
        var sprite = MakeSprite("red");
        Assert.Equal("red", Paint().At(0, 0));
        sprite.Sprite = "";
        Assert.Empty(Complaints);
        sprite.Sprite = "no_such";
        sprite.Sprite = "red";
        sprite.Sprite = "no_such";
        Assert.Equal("clear", Paint().At(0, 0));
        Assert.Single(Complaints, text => text.Contains("no_such"));
    }

    [Fact]
    public void Widgets_are_drawn_by_panel_then_depth_also_after_a_move()
    {
        var red = MakeSprite("red", depth: 1);
        var upper = new SceneObject("Upper", Panel.Transform).Add<UIPanel>();
        var frame = MakeSprite("frame", 4, 4, parent: upper.Transform);
        Assert.Equal("blue", Paint().At(0, 0));
        Panel.SortingOrder = 2;
        Assert.Equal("blue", Paint().At(0, 0));
        upper.Depth = -1;
        Assert.Equal("red", Paint().At(0, 0));
        upper.SortingOrder = 3;
        Assert.Equal("blue", Paint().At(0, 0));

        frame.Transform.SetParent(Panel.Transform, false);
        Assert.Equal("red", Paint().At(0, 0));
        frame.Depth = 1;
        Assert.Equal("blue", Paint().At(0, 0));
        Panel.Object.SetActive(false);
        red.Transform.SetParent(Root.Transform, true);
        upper.Transform.SetParent(Root.Transform, true);
        red.Transform.SetParent(upper.Transform, true);
        Assert.Equal("red", Paint().At(0, 0));
    }

    [Fact]
    public void Alpha_applies_to_all_child_widgets_also_in_a_panel_added_later()
    {
        var group = Make<UIWidget>();
        MakeSprite("red", parent: group.Transform);
        (group.Alpha, Panel.Alpha) = (0.5f, 0.5f);
        Assert.Equal((64, 0, 0, 64).ToString(), Paint().At(0, 0));
        group.Alpha = 0;
        Assert.Equal(0, Paint().Quads);
        (group.Alpha, Panel.Alpha) = (1, 1);
        var own = group.Object.Add<UIPanel>();
        own.Alpha = 0.2f;
        Assert.Equal((51, 0, 0, 51).ToString(), Paint().At(0, 0));
        group.Object.Remove(own);
        Assert.Equal("red", Paint().At(0, 0));
    }

    [Fact]
    public void A_panel_clips_widgets_outside_or_inside_its_area()
    {
        MakeSprite("red", 10, 4);
        Panel.Clip = new(0, 0, 6, 20);
        Assert.Equal("..rrrrrr..", Paint().Row(-5, 0, 10));
        Panel.ClipOffset = new(-1, 0);
        Assert.Equal(".rrrrrr...", Paint().Row(-5, 0, 10));
        Panel.ClipInverse = true;
        Assert.Equal("r......rrr", Paint().Row(-5, 0, 10));
        Assert.False(Panel.IsVisible(Panel.Transform.TransformPoint(default)));

        (Panel.ClipInverse, Panel.ClipOffset) = (false, default);
        var inner = new SceneObject("Inner", Panel.Transform).Add<UIPanel>();
        inner.Clip = new(5, 0, 8, 2);
        MakeSprite("frame", 40, 40, parent: inner.Transform).Type = UISpriteType.Simple;
        Assert.Equal("..rrrrgg..", Paint().Row(-5, 0, 10));
    }

    [Fact]
    public void Widget_corners_run_clockwise_from_the_bottom_left()
    {
        var sprite = MakeSprite("red", 30, 15, new(15, 0));
        sprite.Pivot = UIPivot.Left;
        var corners = sprite.Corners;
        Assert.Equal(
            [(15, -8), (15, 8), (45, 8), (45, -8)],
            Enumerable.Range(0, 4).Select(i => (corners[i].X * 150, corners[i].Y * 150)).Select(c => ((int)MathF.Round(c.Item1), (int)MathF.Round(c.Item2)))
        );
    }

    [Fact]
    public void Anchored_widgets_follow_the_edges_of_their_target()
    {
        var window = MakeSprite("frame", 100, 60, new(10, 0));
        var close = MakeSprite("red", 10, 10, parent: window.Transform);
        close.SetAnchors(null, null, null, new(1, -2), new(1, -2));
        Assert.Equal(new Vector3(43, 23, 0), close.Transform.LocalPosition);

        var line = MakeSprite("red", 1, 3, parent: window.Transform);
        line.Anchors = UIAnchorUpdate.Step;
        line.SetAnchors(null, new(0, 4), null, new(1, -4), null);
        window.Width = 80;
        UIMotion.Step(0);
        Assert.Equal((72, 3), (line.Width, line.Height));

        var background = MakeSprite("red", 1, 1);
        background.SetAnchors(null, new(0, -5), new(0, -5), new(1, 5), new(1, 5));
        Assert.Equal((180, 310), (background.Width, background.Height));
    }

    [Fact]
    public void A_texture_widget_shows_its_part_and_repeats_only_when_set()
    {
        var widget = Make<UITexture>();
        widget.Texture = new Texture("two", 2, 1, () => new Pixels(2, 1, [255, 0, 0, 255, 0, 0, 255, 255]));
        widget.SetSize(8, 2);
        Assert.Equal("rrrrbbbb", Paint().Row(-4, 0, 8));
        widget.UV = new(-1.5f, 0, 4, 1);
        Assert.Equal("rrrrbbbb", Paint().Row(-4, 0, 8));
        widget.Repeat = true;
        Assert.Equal("brbrbrbr", Paint().Row(-4, 0, 8));
        widget.UV = new(0.5f, 0.5f, 0, 0);
        Assert.Equal("bbbbbbbb", Paint().Row(-4, 0, 8));
    }
}
