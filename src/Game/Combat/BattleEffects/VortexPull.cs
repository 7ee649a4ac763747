namespace Emberway;

/// <summary>A vortex's radius, duration and seconds between two hits.</summary>
public readonly record struct VortexPull(float RadiusBase, float RadiusGrowth, float DurationBase, float DurationGrowth, float DamageRate);
