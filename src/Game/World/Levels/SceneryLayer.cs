namespace Emberway;

public enum SceneryLayer
{
    /// <summary>Sorted among the characters by its height on the screen.</summary>
    Standing,

    /// <summary>On the ground, below all characters.</summary>
    Flat,

    /// <summary>Part of the floor, like rails: holes interrupt it, and shadows fall on it.</summary>
    Floor,

    /// <summary>Above the characters.</summary>
    Over,

    /// <summary>A roof that becomes transparent while the hero is under it.</summary>
    Ceiling,
}
