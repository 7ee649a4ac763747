using System.Numerics;
using Emberway.Engine;

namespace Emberway.Tests.Combat;

/// <summary>Sprite effects in a run in which nothing else happens.</summary>
public abstract class EffectTest : World.WorldTest
{
    protected const GenEffectType Tested = GenEffectType.InvisibleDummy;

    /// <summary>A clip with this number of steps.</summary>
    protected static OrvAnimationClip Clip(string name, int steps, bool loop = false, string? message = null) =>
        Json.Read<OrvAnimationClip>(
            $$"""{ "loop": {{(loop ? "true" : "false")}}, "doesntEffectPosition": true, "frames": [ { "time": {{(steps - 0.5f) / 60:0.0000}}, "alpha": -1, "enterData": { "stringValue": "{{message}}" } } ] }""",
            name
        )!;

    protected static GenEffectDef Define(GenEffectDef def, GenEffectType type = Tested)
    {
        def.type = type;
        def.Prepare();
        return Game.Def.genericEffectDefs.genEffectDefs[type] = def;
    }

    protected static GenEffect Create(Vector2 position = default) => Game.CreateGenEffect(position, Tested);

    protected static void Steps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Game.dt = Clock.StepLength;
            OrvAnimator.UpdateActiveAnimators(Game.dt);
            Routines.Advance(Game.dt);
            EffectManager.Tick(Game.dt);
            Game.UpdateGenEffects(Game.dt);
        }
    }
}
