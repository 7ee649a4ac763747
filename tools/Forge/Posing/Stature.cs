namespace Emberway.Forge;

/// <summary>The proportions of a two-legged figure, in units of 32 pixels. The default is as tall as the hero.</summary>
public sealed record Stature
{
    public float HipHeight { get; init; } = 0.36f;

    /// <summary>From the hips up to the shoulders.</summary>
    public float Torso { get; init; } = 0.26f;

    /// <summary>From the shoulders up to the middle of the head.</summary>
    public float Neck { get; init; } = 0.24f;

    /// <summary>From the spine to a shoulder, and from the middle to a leg.</summary>
    public float Shoulder { get; init; } = 0.17f;
    public float Hip { get; init; } = 0.085f;

    public float Arm { get; init; } = 0.29f;

    /// <summary>Degrees by which the head is tilted up to the camera, because the brow would hide the face otherwise.</summary>
    public float ChinUp { get; init; } = 26;
}
