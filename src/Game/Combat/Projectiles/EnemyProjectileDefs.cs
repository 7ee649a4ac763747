using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>All projectiles of monsters.</summary>
public sealed class EnemyProjectileDefs : OrvData
{
    /// <summary>The template from which all of them are created.</summary>
    public string enemyProjectileTemplate = "";

    public EnemyProjectileDef[] data = [];

    [JsonIgnore]
    public Dictionary<EnemyProjectileType, EnemyProjectileDef> enemyProjectileData = [];

    EnemyProjectile? template;

    public EnemyProjectile Template =>
        template ??= Game.LoadRes<EnemyProjectile>(enemyProjectileTemplate)
            ?? throw new ContentException(enemyProjectileTemplate + ".xml", 0, "the monsters' projectiles have no template");

    protected override void OnEnable() => enemyProjectileData = data.FirstBy(def => def.type);

    public EnemyProjectileDef? GetDef(EnemyProjectileType type) => enemyProjectileData.GetValueOrDefault(type);
}
