using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All sprite effects.</summary>
public sealed class GenEffectDefs : OrvData
{
    /// <summary>The template from which all effects are created.</summary>
    public string genEffectTemplate = "";

    public List<GenEffectDef> data = [];

    [JsonIgnore]
    public Dictionary<GenEffectType, GenEffectDef> genEffectDefs = [];

    GenEffect? template;

    public GenEffect Template =>
        template ??= Game.LoadRes<GenEffect>(genEffectTemplate)
            ?? throw new ContentException(genEffectTemplate + ".xml", 0, "the sprite effects have no template");

    protected override void OnEnable()
    {
        data.ForEach(def => def.Prepare());
        genEffectDefs = data.FirstBy(def => def.type);
    }

    public GenEffectDef? GetDef(GenEffectType type) => genEffectDefs.GetValueOrDefault(type);
}
