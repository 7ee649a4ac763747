/*
 * Holds the clips and effects of a super form, and pairs nine of the clips with the names they are
 * played by. The pairing rests on position alone, so ALL_ANIMS and GetAnimationClips must keep the
 * same length and order.
 */
namespace Emberway;

public class SuperAnimationRefs
{
    /// <summary>
    /// A clip that is absent stays null and still takes its place in GetAnimationClips, so the
    /// later ones don't shift.
    /// </summary>
    public OrvAnimationClip? intro;
    public OrvAnimationClip? idle;
    public OrvAnimationClip? run;
    public OrvAnimationClip? laneSwapLeft;
    public OrvAnimationClip? laneSwapRight;
    public OrvAnimationClip? attack;
    public OrvAnimationClip? attack2;
    public OrvAnimationClip? outro;
    public OrvAnimationClip? dodge;
    /// <summary>
    /// Has no name in ALL_ANIMS and isn't returned by GetAnimationClips.
    /// </summary>
    public OrvAnimationClip? superActivated;
    public List<SuperAnimationEffect> introEffects = [];
    public List<SuperAnimationEffect> loopingEffects = [];
    public List<SuperAnimationEffect> outroEffects = [];

    // The names by which a super form's clips are played.

    public const string ANIM_INTRO = "ANIM_INTRO";
    public const string ANIM_IDLE = "ANIM_IDLE";
    public const string ANIM_RUN = "ANIM_RUN";
    public const string ANIM_LANE_SWAP_LEFT = "ANIM_LANE_SWAP_LEFT";
    public const string ANIM_LANE_SWAP_RIGHT = "ANIM_LANE_SWAP_RIGHT";
    public const string ANIM_ATTACK = "ANIM_ATTACK";
    public const string ANIM_ATTACK_2 = "ANIM_ATTACK_2";
    public const string ANIM_OUTRO = "ANIM_OUTRO";
    public const string ANIM_DODGE = "ANIM_DODGE";

    public static readonly string[] ALL_ANIMS =
    [
        ANIM_INTRO,
        ANIM_IDLE,
        ANIM_RUN,
        ANIM_LANE_SWAP_LEFT,
        ANIM_LANE_SWAP_RIGHT,
        ANIM_ATTACK,
        ANIM_ATTACK_2,
        ANIM_OUTRO,
        ANIM_DODGE,
    ];

    /// <summary>In the order of <see cref="ALL_ANIMS"/>.</summary>
    public OrvAnimationClip?[] GetAnimationClips() => [intro, idle, run, laneSwapLeft, laneSwapRight, attack, attack2, outro, dodge];
}
