namespace Emberway.Engine;

/// <summary>What a cell of a tile map shows: one sprite, or several in turn, all cells in step.</summary>
public sealed class TilePicture(params Sprite[] frames)
{
    public Sprite[] Frames { get; } = frames.Length > 0 ? frames : throw new ArgumentException("A tile needs a sprite");

    /// <summary>The row of its palette.</summary>
    public int Row { get; init; }

    public float SecondsAFrame { get; init; } = 0.15f;

    internal Sprite Now => Frames[Frames.Length == 1 ? 0 : (int)(Clock.Time / SecondsAFrame % Frames.Length)];
}
