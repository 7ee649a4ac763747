using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All projectiles of the hero.</summary>
public sealed class ProjectileDefs : OrvData
{
    /// <summary>The template from which all of them are created.</summary>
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
