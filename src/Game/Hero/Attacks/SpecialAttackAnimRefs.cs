/*
 * Holds the palette and clips of the charge effects: a sequence for each of four phases and one
 * clip for the release.
 */
namespace Emberway;

/// <summary>The effects around the charging hero.</summary>
public class SpecialAttackAnimRefs : OrvData
{
    public Palette? paletteSprite;
    public ChargeAnimSequenceRef phase1 = new();
    public ChargeAnimSequenceRef phase2 = new();
    public ChargeAnimSequenceRef phase3 = new();
    public ChargeAnimSequenceRef phase4 = new();
    public OrvAnimationClip? specialAttackEnd;
}
