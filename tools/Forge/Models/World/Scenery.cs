namespace Emberway.Forge;

/// <summary>
/// The base class for the scenery along the road: trees, rocks, walls. The shadow of every piece is a separate sprite, because shadows lie on the
/// ground beneath all figures. Every mood of the landscape is a palette row.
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

    /// <summary>A piece that sways or flickers; its further frames are called "name~1" and so on. Time runs from 0 to just before 1.</summary>
    protected void Stand(string name, float reach, int frames, Action<Solids, float> build)
    {
        Stand(name, reach, s => build(s, 0));
        for (var frame = 1; frame < frames; frame++)
        {
            var time = (float)frame / frames;
            Sprite($"{name}~{frame}", s => build(s, time));
        }
    }

    /// <summary>Several versions of a piece, called "name_0" and so on, each with its own random numbers.</summary>
    protected void Several(string name, int count, float reach, Action<Solids, Chance> build)
    {
        for (var i = 0; i < count; i++)
        {
            var seed = name.Length * 31 + i * 7;
            Stand($"{name}_{i}", reach, s => build(s, new Chance(seed)));
        }
    }

    Picture Shadow(float reach) =>
        new Picture(Width, Height) { PivotX = PivotX, PivotY = PivotY }.Oval(PivotX + reach * 0.25f, PivotY + reach * 0.05f, reach, reach * 0.42f, Ink.Black);
}
