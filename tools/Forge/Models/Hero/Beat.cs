namespace Emberway.Forge;

/// <summary>One frame of a hero clip: the pose, its number of steps, and what happens on it.</summary>
public sealed record Beat(int Steps, Pose Pose)
{
    public Eyes Eyes { get; init; }

    /// <summary>The weapon cuts on its way from the frame before: it leaves a trail, and hits what it touches.</summary>
    public bool Cuts { get; init; }

    /// <summary>A cut that ends in the ground in front of the hero, which bursts.</summary>
    public bool Smashes { get; init; }

    /// <summary>A cut that strikes again whom the same swing has already struck.</summary>
    public bool Again { get; init; }

    /// <summary>The weapon is put away.</summary>
    public bool Unarmed { get; init; }

    /// <summary>Operations that the hero, or the weapon, runs when the frame comes.</summary>
    public string? On { get; init; }
    public string? WeaponOn { get; init; }
}
