namespace Emberway;

public partial class NPCDef
{
    public Character character;
    public ActorShadowType shadow;
    public float movementSpeed;
    public Palette? paletteSprite;
    public int paletteVariation;
    public Color thematicColor = Color.White;
    public OrvAnimationClip? WalkLeft;
    public OrvAnimationClip? WalkRight;
    public OrvAnimationClip? WalkUp;
    public OrvAnimationClip? WalkDown;
    public OrvAnimationClip? IdleDown;
    public OrvAnimationClip? IdleUp;
    public OrvAnimationClip? IdleLeft;
    public OrvAnimationClip? IdleRight;
    public OrvAnimationClip? Surprise;
    public OrvAnimationClip? Cheer;
    public OrvAnimationClip? Angry;
    public OrvAnimationClip? Laugh;
    public OrvAnimationClip? Whistle;
    public OrvAnimationClip? Die;
    public OrvAnimationClip? meleeAttack;
    public OrvAnimationClip? distressed;
    public OrvAnimationKey[] otherAnims = [];
}
