using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The data of a single boss. In the boss's file it begins with the name of its type.</summary>
[JsonConverter(typeof(BossDataConverter))]
public abstract class BossData : OrvData
{
    public string type;

    protected BossData() => type = GetType().Name;

    /// <summary>Errors in the data that would break the fight.</summary>
    public virtual IEnumerable<string> Faults() => [];

    protected static IEnumerable<string> MustBePositive(params (string Name, float Value)[] values) =>
        values.Where(value => value.Value <= 0).Select(value => $"{value.Name} must be above 0");

    protected static IEnumerable<string> MustBeNamed(params (string Name, EnemyProjectileType Value)[] values) =>
        values.Where(value => value.Value == EnemyProjectileType.None).Select(value => $"{value.Name} must name a projectile");

    /// <summary>Otherwise the boss would keep its size from the air.</summary>
    protected static IEnumerable<string> MustEndAtZero(string name, Engine.Curve? height)
    {
        if (height is not { Length: > 0 } || MathF.Abs(height.Evaluate(1)) > 0.001f)
            yield return $"{name} must end at 0, or the boss stays as large as it was in the air";
    }
}
