using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

public sealed class TweenTests : InterfaceFixture
{
    [Fact]
    public void A_widget_tween_ends_once_and_can_be_reversed()
    {
        var fade = MakeSprite("red").Object.Add<TweenAlpha>();
        var widget = fade.Object.Get<UIWidget>()!;
        var ended = 0;
        fade.Finished += () => ended++;
        fade.Duration = 0.5f;
        Steps(15);
        Assert.Equal(0.5f, widget.Alpha, 2);
        Steps(16);
        Assert.Equal((1, 1, false), (widget.Alpha, ended, fade.Enabled));
        fade.PlayReverse();
        fade.ResetToBeginning();
        Steps(31);
        Assert.Equal((0, 2), (widget.Alpha, ended));
    }

    [Theory]
    [InlineData(UITweenRepeat.Loop, "0 5 0 5 0")]
    [InlineData(UITweenRepeat.PingPong, "0 5 10 5 0")]
    public void A_repeating_tween_follows_its_curve_until_it_is_switched_off(UITweenRepeat repeat, string places)
    {
        var move = Make<TweenPosition>();
        (move.To, move.Repeat, move.Curve) = (new Vector3(10, 0, 0), repeat, new Curve());
        move.ResetToBeginning();
        var seen = new List<float> { move.Transform.LocalPosition.X };
        for (var i = 0; i < 4; i++)
        {
            Steps(30);
            seen.Add(MathF.Round(move.Transform.LocalPosition.X));
        }
        Assert.Equal(places, string.Join(' ', seen));

        move.Curve = Curve.Linear(1, 2);
        move.ResetToBeginning();
        Assert.Equal(10, move.Transform.LocalPosition.X);
    }

    [Fact]
    public void Letters_that_faded_out_are_visible_when_the_label_is_shown_again()
    {
        var label = Make<UILabel>();
        label.Text = "abc";
        var letters = label.Object.Add<TweenLetters>();
        letters.Enabled = false;
        (letters.Overlap, letters.Order) = (0, UILetterOrder.Forward);
        letters.PlayReverse();
        letters.ResetToBeginning();
        Assert.Equal("w w w", Letters());
        Steps(20);
        Assert.Equal(". w w", Letters());
        Steps(42);
        Assert.Equal(". . .", Letters());
        label.Object.SetActive(false);
        label.Object.SetActive(true);
        Assert.Equal("w w w", Letters());

        string Letters() => string.Join(' ', Paint().Row(-8, 0, 17).Chunk(6).Select(letter => letter[1]));
    }

    UIOrvTypeWriter MakeWriter(string text, out UILabel label)
    {
        label = Make<UILabel>();
        label.Text = text;
        var writer = label.Object.Add<UIOrvTypeWriter>();
        writer.onFinished.Add(() => finished++);
        return writer;
    }

    int finished;

    [Fact]
    public void Letters_are_typed_at_their_pace_with_a_pause_after_a_sentence()
    {
        var writer = MakeWriter("Oh. [ff0000]1.5[-]!", out var label);
        writer.delayOnPeriod = 0.5f;
        writer.ResetToBeginning();
        Assert.Equal("O", label.Text);
        Steps(7);
        Assert.Equal("Oh.", label.Text);
        Steps(30);
        Assert.Equal("Oh.", label.Text);
        Steps(3);
        Assert.Equal("Oh. ", label.Text);
        Steps(3);
        Assert.Equal("Oh. [ff0000]1", label.Text);
        Steps(9);
        Assert.Equal(("Oh. [ff0000]1.5[-]!", 1, false), (label.Text, finished, writer.isActive));
    }

    [Fact]
    public void A_full_width_mark_ends_a_sentence_without_a_space()
    {
        var writer = MakeWriter("あ。い", out var label);
        writer.delayOnPeriod = 0.5f;
        writer.ResetToBeginning();
        Steps(33);
        Assert.Equal("あ。", label.Text);
        Steps(3);
        Assert.Equal("あ。い", label.Text);
    }

    [Fact]
    public void A_disabled_typewriter_shows_its_whole_text_and_can_start_the_next_line()
    {
        var writer = MakeWriter("abc", out var label);
        writer.ResetToBeginning();
        writer.ResetToBeginning();
        Assert.Equal(0, finished);
        writer.Enabled = false;
        Assert.Equal(("abc", 1), (label.Text, finished));

        writer.Enabled = true;
        writer.onFinished.Add(() =>
        {
            if (finished > 2)
                return;
            label.Text = "next";
            writer.ResetToBeginning();
        });
        writer.ResetToBeginning();
        Steps(7);
        Assert.Equal(("n", true), (label.Text, writer.isActive));
        Steps(10);
        Assert.Equal(("next", 3, false), (label.Text, finished, writer.isActive));
    }

    [Fact]
    public void The_size_of_a_text_does_not_change_while_it_is_typed()
    {
        var writer = MakeWriter("aaa bbb ccc", out var label);
        label.SetSize(20, 24);
        label.Overflow = UIOverflow.Shrink;
        writer.fadeInTime = 0.2f;
        writer.ResetToBeginning();
        Steps(4);
        Assert.Equal(new Vector2(11, 24), label.PrintedSize);
        Steps(40);
        Assert.Equal("aaa\nbbb\nccc", label.Text);
    }
}
