namespace Emberway;

public enum SceneryLayer
{
    /// <summary>Among the figures, by its height on the screen.</summary>
    Standing,

    /// <summary>On the ground, under everybody's feet.</summary>
    Flat,

    /// <summary>Over the figures.</summary>
    Over,

    /// <summary>A roof that fades while the hero is under it.</summary>
    Ceiling,
}
