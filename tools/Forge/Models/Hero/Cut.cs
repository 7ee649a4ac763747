namespace Emberway.Forge;

/// <summary>The way a blade has come: from one pose over another to the present one.</summary>
/// <param name="Strength">1 while it cuts, less while the trail fades, 0 without one.</param>
public readonly record struct Cut(float Strength, Pose First, Pose Last)
{
    /// <summary>Where a hit from above meets the ground, in the hero's own space.</summary>
    public static readonly System.Numerics.Vector3 Crater = new(0, 0, 1.75f);

    public bool Smashes { get; init; }
}
