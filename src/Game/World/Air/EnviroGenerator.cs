/*
 * Turns the requests of a section's layers into pooled particles and looks after them until they
 * are dead. Tick runs the layers first, which fill the queue, and then empties it in the same
 * call. The queue and the list of particles are static, so TickParticles needs no generator and
 * keeps moving particles whose section is gone.
 */
namespace Emberway;

/// <summary>Spawns the particles of one section. Particles that have spawned are independent of it and outlive it.</summary>
public sealed class EnviroGenerator
{
    public static readonly Queue<EnviroParticleSpawnRequest> spawnRequests = new();
    public static readonly List<EnviroParticle> currentEnviroParticles = [];

    public readonly MapSection curMapSection;
    public readonly EnviroAtmosphere curAtmosphere;
    public readonly List<AtmosphereLayerInst> layerInsts;

    public EnviroGenerator(EnviroAtmosphere atmosphere, MapSection mapSection)
    {
        curMapSection = mapSection;
        curAtmosphere = atmosphere;
        layerInsts = [.. atmosphere.layers.Select(layer => new AtmosphereLayerInst(layer, mapSection))];
    }

    public void Tick(float dt)
    {
        foreach (var layer in layerInsts)
            layer.Tick(dt);
        while (spawnRequests.TryDequeue(out var request))
            CreateParticle(request);
    }

    public static void QueueRequest(EnviroParticleSpawnRequest r) => spawnRequests.Enqueue(r);

    public static void CreateParticle(EnviroParticleSpawnRequest r)
    {
        // A request without a kind, or without a loadable prefab, is dropped.
        if (r.particleDef is null || Game.LoadRes<EnviroParticle>(Game.Def.enviroParticlePrefab) is not { } template)
            return;
        var particle = ObjectPooling.Spawn(template, new Vector3(r.pos, 0))!;
        particle.Init(r.particleDef, r, 1);
        currentEnviroParticles.Add(particle);
    }

    public static void TickParticles(float dt)
    {
        // Backwards, so that RemoveAt does not make the loop skip a particle.
        for (var i = currentEnviroParticles.Count - 1; i >= 0; i--)
        {
            var particle = currentEnviroParticles[i];
            particle.Tick(dt);
            if (!particle.dead)
                continue;
            // Particles only mark themselves as dead, sometimes from a callback; taking them out
            // here keeps the list intact while it is being walked.
            ObjectPooling.Despawn(particle);
            currentEnviroParticles.RemoveAt(i);
        }
    }

    public static void ClearParticles()
    {
        // Waiting requests would otherwise still spawn after the clearing.
        spawnRequests.Clear();
        for (var i = currentEnviroParticles.Count - 1; i >= 0; i--)
        {
            // Unlike Kill, this plays no death effects and does not hurt the hero.
            currentEnviroParticles[i].Die();
            ObjectPooling.Despawn(currentEnviroParticles[i]);
        }
        currentEnviroParticles.Clear();
    }

    /// <summary>
    /// Only forgets the particles; it does not return them to the pool as ClearParticles does.
    /// </summary>
    [StaticReset]
    internal static void ResetStatics()
    {
        spawnRequests.Clear();
        currentEnviroParticles.Clear();
    }
}
