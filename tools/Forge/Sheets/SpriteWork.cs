namespace Emberway.Forge;

/// <summary>A work that produces one sheet of sprites; <see cref="Plan"/> lists them.</summary>
public abstract class SpriteWork : Work
{
    readonly List<(string Name, Func<Picture> Draw, Border Border)> sprites = [];

    /// <summary>The size of a frame, and the pixel in it that stands on the ground.</summary>
    protected virtual int Width => 96;
    protected virtual int Height => 96;
    protected virtual int PivotX => Width / 2;
    protected virtual int PivotY => Height * 2 / 3;

    /// <summary>How far the camera looks down, in degrees.</summary>
    protected virtual float Tilt => 38;

    /// <summary>The sheet's path below assets, without a file extension.</summary>
    protected abstract string Path { get; }

    /// <summary>The class name in snake case: Goblin becomes "goblin", CaveBat "cave_bat".</summary>
    protected string Id => string.Concat(Name.Select((letter, i) => char.IsUpper(letter) && i > 0 ? "_" + letter : letter.ToString())).ToLowerInvariant();

    protected virtual Palette? Palette => null;

    protected abstract void Plan();

    /// <summary>Adds a sprite made of solids.</summary>
    protected void Sprite(string name, Action<Solids> build, Border border = default) => Sprite(name, () => Shoot(build), border);

    /// <summary>Adds a sprite that is drawn flat.</summary>
    protected void Sprite(string name, Func<Picture> draw, Border border = default) => sprites.Add((name, draw, border));

    /// <summary>Draws a single sprite of this work, to use it in an icon.</summary>
    protected Picture Draw(string name)
    {
        sprites.Clear();
        Plan();
        var found = sprites.Find(sprite => sprite.Name == name);
        return found.Draw is { } draw ? draw() : throw new ForgeException($"{Name} has no sprite '{name}'");
    }

    protected Picture Shoot(Action<Solids> build)
    {
        var solids = new Solids(0, Tilt);
        build(solids);
        return Camera.Draw(solids, Width, Height, PivotX, PivotY);
    }

    public override void Make(Outputs outputs)
    {
        sprites.Clear();
        Plan();
        var pictures = new Picture[sprites.Count];
        Parallel.For(0, pictures.Length, i => pictures[i] = sprites[i].Draw());
        var palette = Palette;
        var sheet = new Sheet(Path, palette);
        for (var i = 0; i < pictures.Length; i++)
            sheet.Add(sprites[i].Name, pictures[i], sprites[i].Border);
        sheet.Write(outputs);
        palette?.Write(outputs);
        Finish(outputs, sheet);
    }

    protected virtual void Finish(Outputs outputs, Sheet sheet) =>
        outputs.Strips.Add(new Strip(Name, [.. Enumerable.Range(0, sheet.Count).Select(i => sheet[i])]));
}
