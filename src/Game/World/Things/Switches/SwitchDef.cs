/*
 * Holds the look and reach of one switch type, with a clip set for each lane.
 */
namespace Emberway;

public class SwitchDef
{
    public SwitchType type;
    public float stepOnRadius = 0.5f;
    public bool clickable;
    public float sortOrderOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public Vector2 sessUIOffset;
    public SwitchClips leftSwitchClips = new();
    /// <summary>
    /// Also stands in for a side lane whose set has no active clip.
    /// </summary>
    public SwitchClips centerSwitchClips = new();
    public SwitchClips rightSwitchClips = new();
}
