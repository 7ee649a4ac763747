using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Particles of trails and emitters end by themselves. Nothing else removes them, and they would hang in the air for the rest of the run.</summary>
public sealed class ParticlesEnd : Rule
{
    public override IEnumerable<string> Broken(WholeContent content)
    {
        IEnumerable<(string Place, List<GenEffectType> Particles)> trails = content
            .All<ParticleTrail>()
            .Select(trail => (trail.Place, trail.Record.particleTypes))
            .Concat(content.All<GeneffectEmitter>().Select(emitter => (emitter.Place, emitter.Record.genEffectTypes)))
            .Concat(Resources.Names("tuning/Bombs").Select(name => (name, Resources.Load<BombDef>($"Bombs/{name}")!.trail.particleTypes)));
        return from trail in trails
            from type in trail.Particles
            where Game.Def.genericEffectDefs.GetDef(type) is not ({ autoDisposeWhenFinished: true } or { deathTime: > 0 })
            select $"{trail.Place} leaves {type} behind, which never ends";
    }
}
