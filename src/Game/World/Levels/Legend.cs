namespace Emberway;

/// <summary>The meaning of the letters in section files: a ground, or an object on the ground.</summary>
public sealed class Legend
{
    readonly Dictionary<char, GroundDef> grounds;
    readonly Dictionary<string, SceneryDef> scenery;
    readonly Dictionary<char, Letter> letters;

    /// <param name="Ground">Null uses the surrounding ground.</param>
    /// <param name="On">The objects that can stand there; one is chosen.</param>
    /// <param name="Component">The line that describes a component, such as "Breakable Crate".</param>
    public sealed record Letter(GroundDef? Ground, SceneryDef[] On, Outline? Component);

    Legend(Legend? common)
    {
        grounds = new(common?.grounds ?? []);
        scenery = new(common?.scenery ?? []);
        letters = new(common?.letters ?? []);
    }

    public IEnumerable<SceneryDef> Scenery => scenery.Values;

    /// <param name="common">The legend that this one extends and overrides.</param>
    public static Legend Read(string file, string text, Legend? common = null)
    {
        var legend = new Legend(common);
        var root = Outline.Read(file, text);
        foreach (var line in root.All("scenery"))
            legend.AddScenery(line);
        foreach (var line in root.All("ground"))
            legend.AddGround(line);
        foreach (var line in root.All("letters").SelectMany(block => block.Below))
            legend.AddLetter(line);
        return legend;
    }

    /// <summary>A copy with a section's own letters added.</summary>
    public Legend With(Outline? own)
    {
        if (own is null)
            return this;
        var legend = new Legend(this);
        foreach (var line in own.Below)
            legend.AddLetter(line);
        return legend;
    }

    /// <summary>Reads "scenery oak oaks#oak_": the sprites of that sheet whose names begin with "oak_".</summary>
    void AddScenery(Outline line)
    {
        if (line.Words is not [var name, var source] || source.Split('#') is not [var sheet, var sprites])
            throw line.Fault("write \"scenery oak oaks#oak_\"");
        var def = new SceneryDef(name, sheet, sprites);
        OutlineFields.Fill(def, line);
        if (def.Sprites.Length == 0)
            throw line.Fault($"no sprite of \"{sheet}\" begins with \"{sprites}\"");
        scenery[name] = def;
    }

    /// <summary>Reads "ground . meadow_grass".</summary>
    void AddGround(Outline line)
    {
        if (line.Words is not [[var letter], var sheet])
            throw line.Fault("write \"ground . meadow_grass\"");
        var ground = new GroundDef(letter, sheet);
        foreach (var value in line.Below)
        {
            if (value is { Key: "scatter", Words: [var name, var part] })
                ground.Scatter.Add((FindScenery(name, value), value.Float(part)));
            else if (value is { Key: "on", Value: [var under] })
                ground.Under = FindGround(under, value);
            else
                OutlineFields.Set(ground, value);
        }
        grounds[letter] = ground;
        letters[letter] = new Letter(ground, [], null);
    }

    /// <summary>Reads "T oak pine": an oak or a pine stands there. "i ~ reeds" also sets the ground.</summary>
    void AddLetter(Outline line)
    {
        if (line.Key.Length != 1 || line.Words.Length == 0)
            throw line.Fault("a letter is followed by what stands there");
        var ground = line.Words[0] is [var sign] ? FindGround(sign, line) : null;
        var rest = line.Words[(ground is null ? 0 : 1)..];
        letters[line.Key[0]] = rest is [[>= 'A' and <= 'Z', ..], ..]
            ? new Letter(ground, [], new Outline(line.File, line.Number, string.Join(' ', rest)))
            : new Letter(ground, [.. rest.Select(name => FindScenery(name, line))], null);
    }

    GroundDef FindGround(char letter, Outline line) => grounds.GetValueOrDefault(letter) ?? throw line.Fault($"there is no ground \"{letter}\"");

    SceneryDef FindScenery(string name, Outline line) => scenery.GetValueOrDefault(name) ?? throw line.Fault($"there is no scenery \"{name}\"");

    public Letter Find(char letter, Outline line) => letters.GetValueOrDefault(letter) ?? throw line.Fault($"nobody says what \"{letter}\" means");
}
