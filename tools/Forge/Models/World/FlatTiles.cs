namespace Emberway.Forge;

/// <summary>The base class for small things that lie flat on the ground. Each fills a tile and is drawn pixel by pixel.</summary>
public abstract class FlatTiles : Figure
{
    protected override string Folder => "scenery";
    protected override int Width => 16;
    protected override int Height => 16;
    protected override int PivotX => 8;
    protected override int PivotY => 8;

    protected abstract void Pieces();

    protected sealed override void Plan()
    {
        Moods.AddTo(Palette);
        Pieces();
    }

    protected void Tile(string name, params (int X, int Y, string Rows, (char, Ink)[] Inks)[] parts) => Sprite(name, () =>
        {
            var picture = new Picture(Width, Height);
            foreach (var (x, y, rows, inks) in parts)
                picture.Letters(x, y, rows, inks);
            return picture;
        });
}
