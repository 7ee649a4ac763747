namespace Emberway.Engine;

/// <summary>What a label does with text that its size doesn't hold.</summary>
public enum UIOverflow
{
    /// <summary>Wraps it, then takes smaller letters until it fits.</summary>
    Shrink,

    /// <summary>Wraps it and leaves out the lines that have no room.</summary>
    Clamp,

    /// <summary>Takes the size of the text, which only breaks where it says so.</summary>
    Resize,

    /// <summary>Keeps its width and grows down to hold all lines.</summary>
    ResizeHeight,
}
