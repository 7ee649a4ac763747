using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>The numbers that only one boss has. His file begins them with the name of their type.</summary>
[JsonConverter(typeof(BossDataConverter))]
public abstract class BossData : OrvData
{
    /// <summary>How long he is busy in that state once he has arrived; 0 where nothing must be finished.</summary>
    public virtual float RoutineTime(BossDef boss, BossState state) => 0;

    /// <summary>What he could not fight with.</summary>
    public virtual IEnumerable<string> Faults() => [];
}
