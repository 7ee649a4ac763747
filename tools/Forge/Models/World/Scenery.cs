namespace Emberway.Forge;

/// <summary>
/// What frames the road: trees, rocks, walls. Every piece has its shadow as a sprite of its own, since shadows lie on the
/// ground beneath all figures, and every mood of the landscape as a palette row.
/// </summary>
public abstract class Scenery : Figure
{
    protected override string Folder => "scenery";
    protected override int Width => 128;
    protected override int Height => 144;
    protected override int PivotY => 112;

    protected abstract void Pieces();

    protected sealed override void Plan()
    {
        Moods.AddTo(Palette);
        Pieces();
    }

    /// <param name="reach">Half the shadow's width in pixels.</param>
    protected void Stand(string name, float reach, Action<Solids> build)
    {
        Sprite(name, build);
        Sprite(name + "_shadow", () => Shadow(reach));
    }

    private Picture Shadow(float reach) => new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY }
        .Oval(PivotX + reach * 0.25f, PivotY + reach * 0.05f, reach, reach * 0.42f, Ink.Black);
}
