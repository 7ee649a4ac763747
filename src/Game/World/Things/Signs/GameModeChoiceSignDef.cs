namespace Emberway;

public partial class GameModeChoiceSignDef
{
    public GameModeChoiceSignType signType;
    public Vector2 positionOffset;
    public Palette? normalPalette;
    public int palleteVariation;
    public OrvAnimationClip? activeClip;
    public float sortOrderOffset;
}
