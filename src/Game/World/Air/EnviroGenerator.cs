namespace Emberway;

/// <summary>What drifts in the air.</summary>
public static partial class EnviroGenerator
{
    public static void TickParticles(float dt) { }
}
