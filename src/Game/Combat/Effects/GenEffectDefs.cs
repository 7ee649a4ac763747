using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All sprite effects.</summary>
public sealed partial class GenEffectDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string genEffectTemplate = "";

    public List<GenEffectDef> data = [];

    [JsonIgnore]
    public Dictionary<GenEffectType, GenEffectDef> genEffectDefs = [];

    protected override void OnEnable() => genEffectDefs = data.FirstBy(def => def.type);
}
