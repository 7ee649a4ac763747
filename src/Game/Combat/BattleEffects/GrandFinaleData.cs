/*
 * Holds timing, orbit and sound settings for the grand finale; GrandFinaleWeaponSpecial takes its
 * sound sequence from Defs.grandFinaleData when it starts.
 */
namespace Emberway;

public class GrandFinaleData
{
    public float flashInLength = 0.2f;
    public float flashOutLength = 0.2f;
    public float fadeInLength = 0.1f;
    public float fadeOutLength = 0.1f;
    public float orbAppearLength = 0.1f;
    public float orbExitYPoint = 10;
    public float orbHangoutLength = 0.6f;
    public Curve? orbExitCurve;
    public float orbExitLength;
    public int numberOfOrbs;
    public float orbitSpeed;
    public float orbitRadius;
    public SoundSequenceType soundSequence;
}
