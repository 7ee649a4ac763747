namespace Emberway.Forge;

/// <summary>One frame of a hero clip: the pose, its number of steps, and what happens on it.</summary>
public sealed record Beat(int Steps, Pose Pose)
{
    public Eyes Eyes { get; init; }

    /// <summary>The weapon cuts on the way from the previous frame to this one: it leaves a trail and hits what it touches.</summary>
    public bool Cuts { get; init; }

    /// <summary>The cut ends in the ground in front of the hero, and the ground bursts.</summary>
    public bool Smashes { get; init; }

    /// <summary>The cut can hit targets again that the same swing has already hit.</summary>
    public bool Again { get; init; }

    /// <summary>The weapon isn't shown.</summary>
    public bool Unarmed { get; init; }

    /// <summary>Operations that the hero, or the weapon, runs when the frame comes.</summary>
    public string? On { get; init; }
    public string? WeaponOn { get; init; }
}
