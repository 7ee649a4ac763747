/*
 * Holds the four clips of a plate, one for each state that VisualSwitch plays.
 */
namespace Emberway;

public class SwitchClips
{
    public OrvAnimationClip? activeClip;
    public OrvAnimationClip? disabledClip;
    public OrvAnimationClip? pressCorrectClip;
    public OrvAnimationClip? pressWrongClip;
}
