using System.Numerics;

namespace Emberway.Forge;

/// <summary>One moment of a clip. Its values are those of the game's animation frames; what is left at its default is not written.</summary>
public sealed class ClipFrame
{
    /// <summary>How many steps of a sixtieth of a second it is shown.</summary>
    public int Steps { get; set; } = 1;

    /// <summary>A sprite by its full name, or else an index into the sheet that plays the clip.</summary>
    public string? Sprite { get; set; }

    public int Frame { get; set; }

    /// <summary>How transparent the frame is; -1 leaves that alone.</summary>
    public float Alpha { get; set; } = -1;

    public bool FlipX { get; set; }

    public Vector2 Offset { get; set; }

    public float Rotation { get; set; }

    /// <summary>Lifts the wearer over others while the frame shows.</summary>
    public int SortOrder { get; set; }

    public string? Enter { get; set; }

    public string? Exit { get; set; }

    public int SoundEffect { get; set; }

    public int Shake { get; set; }

    public Vector2 CircleAt { get; set; }

    public float CircleRadius { get; set; }
}
