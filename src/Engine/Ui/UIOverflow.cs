namespace Emberway.Engine;

/// <summary>What a label does with text that doesn't fit its size.</summary>
public enum UIOverflow
{
    /// <summary>Wraps the text, then reduces the letter size until it fits.</summary>
    Shrink,

    /// <summary>Wraps the text and leaves out the lines that don't fit.</summary>
    Clamp,

    /// <summary>Adopts the size of the text, which only breaks at its own line breaks.</summary>
    Resize,

    /// <summary>Keeps the width, and grows down to fit all lines.</summary>
    ResizeHeight,
}
