namespace Emberway.Forge;

/// <summary>A clip of the hero; all layers play the same frames.</summary>
public sealed record HeroClip(string Name, bool Loops, Beat[] Beats)
{
    /// <summary>The hero's direction in degrees: 180 faces up the level, 0 faces the viewer.</summary>
    public float Turn { get; init; } = 180;

    /// <summary>How much the air blows hair and cape back: 1 in a full run.</summary>
    public float Wind { get; init; } = 0.25f;

    public bool Holds { get; init; }

    /// <summary>The index of each beat's picture in the table of all frames.</summary>
    public int[] Frames { get; } = new int[Beats.Length];
}
