/*
 * Describes one effect of a bundle, which Spawnables.PlayEffects creates at its offset.
 */
namespace Emberway;

public class SpawnableGenEffect
{
    public GenEffectType type;
    public Vector2 positionOffset;
    public bool attachToPlayer;

    public SpawnableGenEffect CloneIt() => (SpawnableGenEffect)MemberwiseClone();
}
