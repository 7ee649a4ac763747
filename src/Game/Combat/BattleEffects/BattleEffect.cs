using System.Numerics;
using Emberway.Engine;

namespace Emberway;

/// <summary>A strike, a storm or an aura of the fight that is nobody's body.</summary>
public partial class BattleEffect
{
    /// <summary>It has finished: the next update cleans it up and lets go of it.</summary>
    public bool dead;

    public virtual void Tick(float dt) { }

    /// <summary>Lets go of what it still shows and holds.</summary>
    public virtual void Cleanup() { }

    /// <summary>Somewhere before him, further the faster he runs.</summary>
    public static Vector3 GetSpawnPosRelativeToPlayer(Player player) =>
        player.Transform.Position + new Vector3(Rng.Range(-2f, 2f), Rng.Range(1f, 6f) + player.finalVelocity, 0);
}
