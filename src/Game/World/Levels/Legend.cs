namespace Emberway;

/// <summary>What the letters of the sections mean: a ground, and what is on it.</summary>
public sealed class Legend
{
    readonly Dictionary<char, GroundDef> grounds = [];
    readonly Dictionary<string, SceneryDef> scenery = [];
    readonly Dictionary<char, Letter> letters = [];

    /// <param name="On">What stands there; one of several is picked.</param>
    /// <param name="Component">A line that describes a component, such as "Breakable Crate".</param>
    public sealed record Letter(GroundDef Ground, SceneryDef[] On, Outline? Component);

    public IEnumerable<GroundDef> Grounds => grounds.Values;

    public IEnumerable<SceneryDef> Scenery => scenery.Values;

    public static Legend Read(string file, string text)
    {
        var legend = new Legend();
        legend.Add(Outline.Read(file, text));
        return legend;
    }

    /// <summary>The same with letters of a section's own.</summary>
    public Legend With(Outline? own)
    {
        if (own is null)
            return this;
        var legend = new Legend();
        foreach (var (letter, ground) in grounds)
            legend.grounds[letter] = ground;
        foreach (var (name, def) in scenery)
            legend.scenery[name] = def;
        foreach (var (sign, letter) in letters)
            legend.letters[sign] = letter;
        foreach (var line in own.Below)
            legend.AddLetter(line);
        return legend;
    }

    void Add(Outline root)
    {
        foreach (var line in root.All("ground"))
        {
            var ground = new GroundDef { sheet = line.Value };
            OutlineFields.Fill(ground, line);
            grounds[ground.letter[0]] = ground;
            letters[ground.letter[0]] = new Letter(ground, [], null);
        }
        foreach (var line in root.All("scenery"))
        {
            var def = new SceneryDef { name = line.Value };
            OutlineFields.Fill(def, line);
            scenery[def.name] = def;
        }
        foreach (var line in root.All("letters").SelectMany(block => block.Below))
            AddLetter(line);
    }

    /// <summary>"T . oak pine": on the ground of the full stop stands an oak or a pine.</summary>
    void AddLetter(Outline line)
    {
        if (line.Key.Length != 1 || line.Words is not [[var groundLetter], ..] || !grounds.TryGetValue(groundLetter, out var ground))
            throw line.Fault("a letter is followed by that of its ground, and by what stands there");
        var rest = line.Value[1..].Trim();
        if (rest.Length > 0 && char.IsUpper(rest[0]))
            letters[line.Key[0]] = new Letter(ground, [], new Outline(line.File, line.Number, rest));
        else
            letters[line.Key[0]] = new Letter(ground, [.. line.Words.Skip(1).Select(name => FindScenery(name, line))], null);
    }

    public SceneryDef FindScenery(string name, Outline line) => scenery.GetValueOrDefault(name) ?? throw line.Fault($"there is no scenery \"{name}\"");

    public Letter Find(char letter, Outline line) => letters.GetValueOrDefault(letter) ?? throw line.Fault($"nobody says what \"{letter}\" means");
}
