namespace Emberway.Forge;

/// <summary>An animated object: clips whose frames are drawn from the clip's time, on a sheet that palettes recolour.</summary>
public abstract class Figure : SpriteWork
{
    readonly List<Clip> clips = [];
    Palette? palette;

    protected IReadOnlyList<Clip> Clips => clips;

    /// <summary>The number of palette rows with other colours.</summary>
    protected int Variations { get; private set; }

    /// <summary>The folder of the figure's sheet and clips, such as "monsters".</summary>
    protected abstract string Folder { get; }

    protected override string Path => $"Sprites/{Folder}/{Id}";

    protected override Palette Palette => palette ??= new Palette(Id);

    public override void Make(Outputs outputs)
    {
        clips.Clear();
        (palette, Variations) = (null, 0);
        base.Make(outputs);
    }

    /// <summary>Adds a palette row in which some ramps are replaced by others; row 0 has the original colours.</summary>
    protected void Variation(params (Ramp From, Ramp To)[] changes)
    {
        Variations++;
        Palette.Row(changes);
    }

    /// <summary>A clip that loops; time runs from 0 to just before 1.</summary>
    protected Clip Loop(string name, int frames, int steps, Action<Solids, float> build) =>
        Add(new Clip(name, true), frames, steps, time => Shoot(solids => build(solids, time)));

    /// <summary>A clip that is played once; time runs from 0 to 1.</summary>
    protected Clip Once(string name, int frames, int steps, Action<Solids, float> build) =>
        Add(new Clip(name, false), frames, steps, time => Shoot(solids => build(solids, time)));

    /// <summary>A looping clip whose frames are drawn flat.</summary>
    protected Clip Loop(string name, int frames, int steps, Func<float, Picture> draw) => Add(new Clip(name, true), frames, steps, draw);

    protected Clip Once(string name, int frames, int steps, Func<float, Picture> draw) => Add(new Clip(name, false), frames, steps, draw);

    protected override void Finish(Outputs outputs, Sheet sheet)
    {
        if (clips.Count == 0)
        {
            base.Finish(outputs, sheet);
            return;
        }
        var bundle = new ClipBundle($"Animations/{Folder}/{Id}");
        var first = 0;
        foreach (var clip in clips)
        {
            bundle.Add(clip);
            outputs.Strips.Add(new Strip($"{Name} {clip.Name}", [.. Enumerable.Range(first, clip.Frames.Count).Select(i => sheet[i])]));
            first += clip.Frames.Count;
        }
        bundle.Write(outputs);
    }

    Clip Add(Clip clip, int frames, int steps, Func<float, Picture> draw)
    {
        for (var i = 0; i < frames; i++)
        {
            var time =
                clip.Loops ? (float)i / frames
                : frames == 1 ? 0
                : (float)i / (frames - 1);
            var name = $"{clip.Name}_{i}";
            var frame = new ClipFrame { Sprite = $"{Path}#{name}", Steps = steps };
            Sprite(name, () => frame.IsWarning ? draw(time).Outline(Ink.White) : draw(time));
            clip.Frames.Add(frame);
        }
        clips.Add(clip);
        return clip;
    }
}
