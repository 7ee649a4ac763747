using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All that the hero can throw and shoot.</summary>
public sealed class ProjectileDefs : OrvData
{
    /// <summary>The template that all of them are made from.</summary>
    public string projectileTemplate = "";

    public List<ProjectileDef> data = [];

    [JsonIgnore]
    public Dictionary<ProjectileType, ProjectileDef> projectileDefs = [];

    Projectile? template;

    public Projectile Template =>
        template ??= Game.LoadRes<Projectile>(projectileTemplate)
            ?? throw new ContentException(projectileTemplate + ".xml", 0, "the hero's projectiles have no template");

    protected override void OnEnable()
    {
        data.ForEach(def => def.Prepare());
        projectileDefs = data.FirstBy(def => def.type);
    }

    public ProjectileDef? GetDef(ProjectileType type) => projectileDefs.GetValueOrDefault(type);
}
