using System.Numerics;

namespace Emberway.Forge;

/// <summary>One frame of a clip. Its values are those of the game's animation frames; default values are not written.</summary>
public sealed class ClipFrame
{
    /// <summary>The number of steps, each a sixtieth of a second, for which the frame is shown.</summary>
    public int Steps { get; set; } = 1;

    /// <summary>The full name of a sprite, or an index into the sheet that plays the clip.</summary>
    public string? Sprite { get; set; }

    public int Frame { get; set; }

    /// <summary>Draws a light rim around the figure, which stands out in a crowd.</summary>
    public bool IsWarning { get; set; }

    /// <summary>The opacity of the frame; -1 leaves it unchanged.</summary>
    public float Alpha { get; set; } = -1;

    public bool FlipX { get; set; }

    public Vector2 Offset { get; set; }

    public float Rotation { get; set; }

    /// <summary>Draws the object above others while the frame shows.</summary>
    public int SortOrder { get; set; }

    public string? Enter { get; set; }

    public int SoundEffect { get; set; }

    public int Shake { get; set; }

    public Vector2 CircleAt { get; set; }

    public float CircleRadius { get; set; }
}
