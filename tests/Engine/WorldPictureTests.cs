using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Engine;

/// <summary>How renderers draw a scene, seen by a camera whose lower left pixel is the world's origin.</summary>
public sealed class WorldPictureTests : IDisposable
{
    const float Pixel = 1 / Sprite.PixelsPerUnit;

    readonly Camera camera = new SceneObject("Camera").Add<Camera>();

    public WorldPictureTests()
    {
        camera.HalfHeight = 15 * Pixel;
        camera.Transform.Position = new Vector3(8.5f, 15, 0) * Pixel;
    }

    public void Dispose() => EngineState.Reset();

    static Sprite Row(params string[] rows) =>
        new()
        {
            Name = rows[0],
            Texture = Canvas.Texture(rows),
            Source = new Rect(0, 0, rows[0].Length, rows.Length),
            Size = new Vector2(rows[0].Length, rows.Length),
            Pivot = new Vector2(0, rows.Length),
        };

    static SpriteRenderer Show(Sprite sprite, float x, float y, Transform? parent = null)
    {
        var shown = new SceneObject(sprite.Name, parent).Add<SpriteRenderer>();
        shown.Sprite = sprite;
        shown.Transform.Position = new Vector3(x, y, 0) * Pixel;
        return shown;
    }

    [Fact]
    public void Sprites_are_drawn_by_layer_then_order_then_age()
    {
        var red = Show(Row("rr"), 0, 0);
        var green = Show(Row("gg"), 1, 0);
        var blue = Show(Row("bb"), 2, 0);
        Assert.Equal("rgbb", Canvas.DrawScene()[^1][..4]);
        red.SortingOrder = 1;
        green.SortingLayer = SortingLayer.PropsOverall;
        Assert.Equal("rggb", Canvas.DrawScene()[^1][..4]);
        green.SortingLayer = SortingLayer.Shadows;
        blue.SortingOrder = -100_000;
        Assert.Equal("rrbb", Canvas.DrawScene()[^1][..4]);
    }

    [Fact]
    public void A_sorting_group_is_drawn_as_a_whole()
    {
        var rig = new SceneObject("Rig");
        Show(Row("rr"), 0, 0, rig.Transform).SortingOrder = 50;
        Show(Row("gg"), 1, 0, rig.Transform).SortingOrder = 10;
        Show(Row("bb"), 1, 0).SortingOrder = 20;
        Assert.Equal("rrb", Canvas.DrawScene()[^1][..3]);
        var group = rig.Add<SortingGroup>();
        Assert.Equal("rbb", Canvas.DrawScene()[^1][..3]);
        group.SortingOrder = 30;
        Assert.Equal("rrg", Canvas.DrawScene()[^1][..3]);
        group.Enabled = false;
        Assert.Equal("rrb", Canvas.DrawScene()[^1][..3]);
    }

    [Fact]
    public void Each_camera_draws_only_its_layers_in_order_of_depth()
    {
        Show(Row("rr"), 0, 0);
        Show(Row("g"), 0, 0).Object.Layer = 5;
        camera.Mask = 1;
        var second = new SceneObject("Second").Add<Camera>();
        (second.HalfHeight, second.Mask, second.Depth) = (15 * Pixel, 1 << 5, 1);
        second.Transform.Position = camera.Transform.Position;
        Assert.Equal("gr.", Canvas.DrawScene()[^1][..3]);
        second.Depth = -1;
        Assert.Equal("rr.", Canvas.DrawScene()[^1][..3]);
    }

    [Fact]
    public void Flipped_and_tiled_sprites_keep_their_pivot()
    {
        var arrow = Row("rgb");
        var shown = Show(arrow, 6, 0);
        shown.FlipX = true;
        Assert.Equal("...bgr...", Canvas.DrawScene()[^1][..9]);
        shown.FlipX = false;
        shown.TiledSize = new Vector2(7, 2) * Pixel;
        Assert.Equal(["......rgbrgbr....", "......rgbrgbr...."], Canvas.DrawScene()[^2..]);
        shown.Sprite = new Sprite
        {
            Name = "framed",
            Texture = arrow.Texture,
            Source = arrow.Source,
            Size = arrow.Size,
            Pivot = arrow.Pivot,
            Border = new Vector4(1, 0, 1, 0),
        };
        Assert.Equal("......rgggggb....", Canvas.DrawScene()[^1]);
        Assert.Equal(7 * Pixel, shown.Bounds.Size.X, 0.0001f);
    }

    [Theory]
    [InlineData(5, 0, 1, new[] { "......", "rrrrrr" })]
    [InlineData(5, 1, 1, new[] { "...rrr", "rrr..." })]
    [InlineData(1, 2, 1, new[] { ".r....", "r.....", "r....." })]
    [InlineData(5, 0, 2, new[] { "rrrrrr", "rrrrrr" })]
    public void Lines_are_drawn_in_whole_pixels(int x, int y, int width, string[] expected)
    {
        var line = new SceneObject("Line").Add<LineRenderer>();
        line.Color = Color.Red;
        line.Width = width * Pixel;
        line.SetPoints(new Vector3(0.5f, 1.5f, 0) * Pixel, new Vector3(x + 0.5f, y + 1.5f, 0) * Pixel);
        var picture = Canvas.DrawScene();
        Assert.Equal(expected, picture[^(expected.Length + (width > 1 ? 0 : 1))..][..expected.Length].Select(row => row[..6]));
    }
}
