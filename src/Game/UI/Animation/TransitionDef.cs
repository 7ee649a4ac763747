namespace Emberway;

/// <summary>How a transition covers and uncovers the whole screen.</summary>
public sealed class TransitionDef
{
    /// <summary>Used when no other transition is chosen.</summary>
    public static readonly TransitionDef Default = new()
    {
        CellSize = 48,
        CellDelay = 0.03f,
        CellSpeed = 1.666f,
    };

    /// <summary>The size of a cell in interface pixels.</summary>
    public int CellSize;

    /// <summary>Seconds between two rings of cells.</summary>
    public float CellDelay;

    public float CellSpeed;
    public UIPosition StartPosition = UIPosition.TopCenter;

    /// <summary>The clip of a cell, from transparent to covered.</summary>
    public string ClipPath = "Animations/Effects/screen_transition_0";
}
