using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine.Ui;

public sealed class FieldTests : InterfaceFixture
{
    readonly List<string> changes = [];

    void Type(string text)
    {
        foreach (var letter in text)
            Input.Feed(new InputEvent(InputKind.Typed, Letter: letter));
        Steps();
    }

    void Hit(params Key[] keys)
    {
        foreach (var key in keys)
        {
            Input.Feed(new InputEvent(InputKind.KeyPressed, Key: key));
            Input.Feed(new InputEvent(InputKind.KeyReleased, Key: key));
            Steps(2);
        }
    }

    /// <summary>A field of 60 x 20 in the middle; its letters begin at x = -30, each 6 wide.</summary>
    UIInput MakeField(string text = "")
    {
        var field = MakeSprite("frame", 60, 20);
        var label = MakeSprite("", parent: field.Transform).Object.Add<UILabel>();
        label.Object.Remove(label.Object.Get<UISprite>()!);
        label.SetSize(60, 20);
        (label.Align, label.Text) = (UIAlign.Left, text);
        field.Object.SetActive(false);
        field.Object.Add<BoxCollider2D>();
        var input = field.Object.Add<UIInput>();
        field.Object.SetActive(true);
        input.Changed += () => changes.Add(input.Value);
        return input;
    }

    [Fact]
    public void Typed_letters_are_inserted_at_the_caret()
    {
        var input = MakeField("Bran");
        Type("lost");
        Assert.Equal("Bran", input.Value);
        Click(29, 0);
        Assert.Same(input, UIInput.Current);
        Type("d");
        Hit(Key.Home, Key.Right, Key.Right);
        Type("o");
        Hit(Key.Delete, Key.Backspace);
        Assert.Equal("Brnd", input.Value);
        Assert.Equal(["Brand", "Broand", "Brond", "Brnd"], changes);
        Steps(60);
        Click(-19, 0);
        Type("-");
        Assert.Equal("Br-nd", input.Value);
    }

    [Fact]
    public void Typing_replaces_the_selected_text()
    {
        var input = MakeField("Brand");
        Click(0, 0);
        Press(-24, 0);
        Move(-12, 0);
        Release(-12, 0);
        Type("x");
        Assert.Equal("Bxnd", input.Value);
        Steps(60);
        Click(0, 0);
        Click(0, 0);
        Type("Al");
        Assert.Equal("Al", input.Value);
    }

    [Fact]
    public void An_input_field_rejects_invalid_letters_and_text_beyond_its_maximum_length()
    {
        var input = MakeField();
        input.MaxLength = 4;
        input.Validate = (text, at, letter) => letter == '!' || at != text.Length ? '\0' : char.ToUpperInvariant(letter);
        Click(0, 0);
        Type("a!b\tcde");
        Assert.Equal("ABCD", input.Value);
    }

    [Fact]
    public void Enter_submits_an_input_field_and_escape_only_leaves_it()
    {
        var input = MakeField("a");
        var submitted = 0;
        input.Submitted += () => submitted++;
        Click(0, 0);
        Input.Feed(new InputEvent(InputKind.KeyPressed, Key: Key.Escape));
        Steps();
        Assert.False(UIBackKey.UsePress());
        Assert.Null(UIInput.Current);
        Click(0, 0);
        Hit(Key.Enter);
        Type("b");
        Assert.Equal((1, "a"), (submitted, input.Value));
    }

    [Fact]
    public void A_slider_follows_the_finger_and_shows_its_value()
    {
        var track = MakeSprite("frame", 40, 10);
        track.Object.SetActive(false);
        var fill = MakeSprite("red", 40, 10, depth: 1, parent: track.Transform);
        fill.Object.Name = "Foreground";
        var thumb = MakeSprite("frame", 4, 4, depth: 2, parent: track.Transform);
        thumb.Object.Name = "Thumb";
        track.Object.Add<BoxCollider2D>();
        var slider = track.Object.Add<UISlider>();
        track.Object.SetActive(true);
        Press(-10, 0);
        Assert.Equal(0.25f, slider.Value, 3);
        Move(10, 0);
        Move(70, 0);
        Assert.Equal((1, 20), (slider.Value, MathF.Round(thumb.Transform.LocalPosition.X, 2)));
        Release(70, 0);
        slider.Stops = 5;
        slider.Value = 0.3f;
        Assert.Equal((0.25f, 0.25f, -10), (slider.Value, fill.FillAmount, MathF.Round(thumb.Transform.LocalPosition.X, 2)));
    }

    [Fact]
    public void A_text_list_scrolls_by_lines_and_keeps_colours_from_lines_above()
    {
        var body = MakeSprite("frame", 60, 24);
        body.Alpha = 0.999f;
        var label = Make<UILabel>("Text", body.Transform);
        label.SetSize(60, 24);
        (label.Pivot, label.Depth) = (UIPivot.TopLeft, 1);
        label.Transform.LocalPosition = new(-30, 12, 0);
        var list = body.Object.Add<UITextList>();
        list.Add("a");
        list.Add("[ff0000]b");
        list.Add("c[-]\nd");
        Assert.Equal("w r", Rows());
        list.OnDrag(new Vector2(0, 13));
        Assert.Equal("r r", Rows());
        list.ScrollBar = Make<UIScrollBar>("Bar");
        list.ScrollBar.Wheel(-1);
        Assert.Equal("r w", Rows());
        list.Wheel(1);
        Assert.Equal("r r", Rows());
        list.Clear();
        list.Add("e");
        Assert.Equal((0, 1), (label.FirstLine, label.LineCount));

        string Rows()
        {
            var shown = Paint();
            return $"{shown.Row(-29, 8, 1)} {shown.Row(-29, -4, 1)}";
        }
    }
}
