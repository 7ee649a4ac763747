namespace Emberway.Forge;

/// <summary>One sheet of the hero's figure. All sheets contain the same frames in the same order.</summary>
public abstract class HeroLayer : Work
{
    protected abstract string Path { get; }

    protected abstract Palette MakePalette();

    /// <summary>False when another work writes the palette, which several sheets share.</summary>
    protected virtual bool OwnsPalette => true;

    protected abstract void Build(Solids s, Hero hero);

    public virtual Picture Draw(HeroFrame frame) => Hero.Draw(frame, Build);

    public override void Make(Outputs outputs)
    {
        var frames = HeroMoves.Frames;
        var pictures = new Picture[frames.Count];
        Parallel.For(0, pictures.Length, i => pictures[i] = Draw(frames[i]));
        var palette = MakePalette();
        var sheet = new Sheet(Path, palette);
        for (var i = 0; i < pictures.Length; i++)
            sheet.Add(i.ToString(), pictures[i]);
        sheet.Write(outputs);
        if (OwnsPalette)
            palette.Write(outputs);
    }
}
