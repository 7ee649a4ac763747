using System.Numerics;
using Emberway.Engine;

namespace Emberway.Look;

sealed class PaletteExhibit : Exhibit
{
    const int Patch = 6;

    public override string Kind => "palette";

    public override float Moment => 0;

    public override IEnumerable<string> Names => Files("Palettes", ".png");

    public override void Show(string name, IReadOnlyList<string> more)
    {
        var palette = Resources.Load<Palette>(name)!;
        var board = new Board(palette.Rows, new Vector2(palette.Texture.Width * Patch, Patch), 1);
        for (var row = 0; row < palette.Rows; row++)
        {
            var strip = new Sprite
            {
                Name = "row",
                Texture = palette.Texture,
                Source = new Rect(0, row, palette.Texture.Width, 1),
                Size = new Vector2(palette.Texture.Width, 1),
            };
            board.Add(strip, $"row {row}").Transform.LocalScale = new Vector3(Patch, Patch, 1);
        }
    }
}
