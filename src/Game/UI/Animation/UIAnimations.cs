using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The interface animations by type.</summary>
public sealed class UIAnimations : OrvData
{
    public List<UIAnimationDef> rawData = [];

    [JsonIgnore]
    public Dictionary<UIAnimationType, UIAnimationDef> animationDefs = [];

    protected override void OnEnable()
    {
        animationDefs = rawData.FirstBy(def => def.type);
        foreach (var twice in rawData.Where(def => animationDefs[def.type] != def))
            Log.Warning($"UIAnimations holds {twice.type} twice; the first one stays.");
    }
}
