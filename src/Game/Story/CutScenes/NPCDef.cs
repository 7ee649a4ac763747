/*
 * Describes a character's looks and animation clips, and serves the clips by name. Clips pairs
 * each name with its clip in one place; filling an animator, finding a clip and listing the names
 * all go through it, so they agree on the names.
 */
namespace Emberway;

public class NPCDef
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

    /// <summary>
    /// Clears the animator first, so clips of a previous character don't remain. Names without a
    /// clip are left out.
    /// </summary>
    public void SetOrvAnimatorClips(OrvAnimator animator)
    {
        animator.ClearClips();
        foreach (var (key, clip) in Clips())
        {
            if (clip is not null)
                animator.AddClip(key, clip);
        }
    }

    /// <summary>
    /// The comparison is case-sensitive and the first entry with the name decides, so the fixed
    /// animations come before otherAnims. An unknown name gives null, because the default tuple has
    /// a null Clip.
    /// </summary>
    public OrvAnimationClip? GetAnimClipByName(string name) => Clips().FirstOrDefault(entry => entry.Key == name).Clip;

    public string[] GetAnimationNames() => [.. Clips().Where(entry => entry.Clip is not null).Select(entry => entry.Key)];

    /// <summary>
    /// The keys come from the field names, so renaming a field also changes the name by which its
    /// clip is found. The exception is distressed, whose key is "Distress".
    /// </summary>
    IEnumerable<(string Key, OrvAnimationClip? Clip)> Clips() =>
        [
            (nameof(WalkLeft), WalkLeft),
            (nameof(WalkRight), WalkRight),
            (nameof(WalkUp), WalkUp),
            (nameof(WalkDown), WalkDown),
            (nameof(IdleDown), IdleDown),
            (nameof(IdleUp), IdleUp),
            (nameof(IdleLeft), IdleLeft),
            (nameof(IdleRight), IdleRight),
            (nameof(Surprise), Surprise),
            (nameof(Cheer), Cheer),
            (nameof(Angry), Angry),
            (nameof(Laugh), Laugh),
            (nameof(Whistle), Whistle),
            (nameof(Die), Die),
            (nameof(meleeAttack), meleeAttack),
            ("Distress", distressed),
            .. otherAnims.Select(other => (other.name, other.clip)),
        ];
}
