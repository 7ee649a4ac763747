namespace Emberway;

public partial class PropDef
{
    public int id;
    public string inSceneName = "";
    public OrvAnimationKey[] animations = [];
    public ActorShadowType shadow;
    public float groundOffset;
    public Color timeLineColor = Color.FromBytes(206, 151, 100);
    public Palette? paletteSprite;
    public int paletteVariation;
}
