using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All that the hero can throw and shoot.</summary>
public sealed partial class ProjectileDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string projectileTemplate = "";

    public List<ProjectileDef> data = [];

    [JsonIgnore]
    public Dictionary<ProjectileType, ProjectileDef> projectileDefs = [];

    protected override void OnEnable() => projectileDefs = data.FirstBy(def => def.type);
}
