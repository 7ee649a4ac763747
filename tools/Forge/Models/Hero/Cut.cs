namespace Emberway.Forge;

/// <summary>The path of a blade's cut: from the first pose over the last one to the current pose.</summary>
/// <param name="Strength">1 during the cut, less while the trail fades, 0 without a trail.</param>
public readonly record struct Cut(float Strength, Pose First, Pose Last)
{
    /// <summary>Where a smashing cut meets the ground, relative to the hero.</summary>
    public static readonly System.Numerics.Vector3 Crater = new(0, 0, 1.75f);

    public bool Smashes { get; init; }
}
