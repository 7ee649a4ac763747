namespace Emberway;

/// <summary>How the whole screen is covered and uncovered.</summary>
public sealed class TransitionDef
{
    /// <summary>What covers when nothing else is chosen.</summary>
    public static readonly TransitionDef Default = new()
    {
        CellSize = 48,
        CellDelay = 0.03f,
        CellSpeed = 1.666f,
    };

    /// <summary>In interface pixels.</summary>
    public int CellSize;

    /// <summary>Seconds between two rings of cells.</summary>
    public float CellDelay;

    public float CellSpeed;
    public UIPosition StartPosition = UIPosition.TopCenter;

    /// <summary>From clear to covered.</summary>
    public string ClipPath = "Animations/Effects/screen_transition_0";
}
