/*
 * Holds the timing, area, highlight and sound settings of NagaCurse; damageTime is its delay
 * before the hit.
 */
namespace Emberway;

public class NagaCurseData
{
    public Vector2 effectPos;
    public float damageTime = 0.2f;
    public float radiusGrowth = 0.05f;
    public DamageData damageData = new();
    public OrvSprite.HighlightArgs highlight = new();
    public SoundSequenceType soundSequence;
}
