using System.Numerics;

namespace Emberway.Forge;

/// <summary>An arm (shoulder, elbow, hand) or a leg (hip, knee, foot).</summary>
public readonly record struct Limb(Vector3 Root, Vector3 Joint, Vector3 End);
