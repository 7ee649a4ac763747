/*
 * Turns an outline line into a node component. Read picks the class by the line's key, sets the
 * position and the kind from its words, then passes each line below to Add, which reads
 * conditions, the id or a plain field. Text that fits nothing is reported as a fault of its line.
 */
namespace Emberway;

/// <summary>Reads node components from lines such as "Breakable Crate at 4.5 12", with their values below.</summary>
public static class ComponentReader
{
    /// <summary>
    /// The key is the class name without its last two letters, so BreakableNC is written
    /// "Breakable". A new subclass is found by reflection without being registered.
    /// </summary>
    static readonly Dictionary<string, Type> kinds = typeof(NodeComponent)
        .Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(NodeComponent)))
        .ToDictionary(type => type.Name[..^2]);

    public static NodeComponent Read(Outline line, Vector2 place)
    {
        if (!kinds.TryGetValue(line.Key, out var kind))
            throw line.Fault($"there is no kind of thing called \"{line.Key}\"");
        var component = (NodeComponent)Activator.CreateInstance(kind)!;
        // Enum.Parse throws when there is no member of that name, so a new class needs a matching
        // NodeCmpType or an entry in KindName.
        component.type = Enum.Parse<NodeCmpType>(KindName(line.Key));
        component.localPosition = place;
        var words = line.Words;
        var at = Array.IndexOf(words, "at");
        // Both coordinates must follow "at"; otherwise the component stays at the given place. In
        // "Breakable Crate at 4.5 12", "at" is word 1 of 4, and words 2 and 3 are read.
        if (at >= 0 && words.Length > at + 2)
            component.localPosition = new Vector2(line.Float(words[at + 1]), line.Float(words[at + 2]));
        // When "at" comes first there is no kind word, and the enum field keeps its default.
        if (words.Length > 0 && at != 0)
            SetType(component, line, words[0]);
        foreach (var value in line.Below)
            Add(component, value);
        return component;
    }

    static string KindName(string key) =>
        key switch
        {
            "SplitPathChoice" => nameof(NodeCmpType.SplitPath),
            "SplitAreaChoice" => nameof(NodeCmpType.SplitArea),
            "FishingNook" => nameof(NodeCmpType.FishingSpot),
            _ => key,
        };

    /// <summary>The second word is the value of the component's first enum field, such as the kind of crate or coin.</summary>
    static void SetType(NodeComponent component, Outline line, string word)
    {
        // The DeclaringType test skips inherited fields. Without it the base class's own enum
        // field, type, could be picked.
        var field = component.GetType().GetFields().FirstOrDefault(field => field.DeclaringType == component.GetType() && field.FieldType.IsEnum)
            ?? throw line.Fault($"a {line.Key} comes in one kind only");
        field.SetValue(
            component,
            Enum.TryParse(field.FieldType, word, out var value) ? value : throw line.Fault($"there is no {field.FieldType.Name} \"{word}\"")
        );
    }

    static void Add(NodeComponent component, Outline value)
    {
        // "if" may be repeated, as each one adds a condition. Keys other than "if" and "id" are
        // set as fields of the component.
        if (value.Key == "if")
            component.activationConditions.Add(ReadCondition(value));
        else if (value.Key == "id")
            component.globalId = value.Int(value.Value);
        else
            OutlineFields.Set(component, value);
    }

    /// <summary>Reads "if PlayerLevel >= 5", or "if HasKeyItem 12" for a yes/no condition.</summary>
    public static Condition ReadCondition(Outline line)
    {
        var words = line.Words;
        if (words.Length < 2)
            throw line.Fault("a condition names its question and the answer it wants");
        // Without a comparison sign the comparer keeps its default, Equalto, which is what yes/no
        // answers need. The -1 in requiredValue2 makes LevelForClass look at the highest level of
        // all classes.
        var condition = new Condition { type = line.Enum<ConditionType>(words[0]), requiredValue2 = -1 };
        var compares = words.Length > 2;
        if (compares)
        {
            condition.comparer = words[1] switch
            {
                "=" => ConditionComparison.Equalto,
                "<" => ConditionComparison.LessThan,
                "<=" => ConditionComparison.LessThanOrEqualTo,
                ">=" => ConditionComparison.GreaterThanOrEqualTo,
                ">" => ConditionComparison.GreaterThan,
                _ => throw line.Fault($"\"{words[1]}\" compares nothing"),
            };
        }
        // The sign shifts the value by one word: "HasKeyItem 12" has it at index 1, "PlayerLevel
        // >= 5" at index 2. A fourth word sets requiredValue2, as in "LevelForClass >= 10 3",
        // which asks for level 10 in class 3.
        condition.requiredValue = line.Int(words[compares ? 2 : 1]);
        if (words.Length > 3)
            condition.requiredValue2 = line.Int(words[3]);
        return condition;
    }
}
