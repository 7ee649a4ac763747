namespace Emberway;

/// <summary>How far a vortex reaches, how long it lasts, and the seconds between two of its hits.</summary>
public readonly record struct VortexPull(float RadiusBase, float RadiusGrowth, float DurationBase, float DurationGrowth, float DamageRate);
