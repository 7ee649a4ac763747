/*
 * Bundles the data for spawning one particle: its definition, which may be null, the wind values
 * and the position.
 */
namespace Emberway;

public readonly record struct EnviroParticleSpawnRequest(EnviroParticleDef? particleDef, Vector2 windForce, float windAccel, float windMaxAccel, Vector2 pos);
