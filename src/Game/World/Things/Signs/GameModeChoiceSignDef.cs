/*
 * Holds the look and placement of one side-mode sign, keyed by signType.
 */
namespace Emberway;

public class GameModeChoiceSignDef
{
    public GameModeChoiceSignType signType;
    public Vector2 positionOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? activeClip;
    public float sortOrderOffset;
}
