/*
 * Links the names of a super form's clips to the clips themselves by position: the name at an
 * index of ALL_ANIMS belongs to the clip at the same index of GetAnimationClips.
 */
namespace Emberway;

/// <summary>The names by which a super form's clips are played.</summary>
public partial class SuperAnimationRefs
{
    public const string ANIM_INTRO = "ANIM_INTRO";
    public const string ANIM_IDLE = "ANIM_IDLE";
    public const string ANIM_RUN = "ANIM_RUN";
    public const string ANIM_LANE_SWAP_LEFT = "ANIM_LANE_SWAP_LEFT";
    public const string ANIM_LANE_SWAP_RIGHT = "ANIM_LANE_SWAP_RIGHT";
    public const string ANIM_ATTACK = "ANIM_ATTACK";
    public const string ANIM_ATTACK_2 = "ANIM_ATTACK_2";
    public const string ANIM_OUTRO = "ANIM_OUTRO";
    public const string ANIM_DODGE = "ANIM_DODGE";

    /// <summary>
    /// A new clip must go into both arrays at the same place. Index 5, for example, is ANIM_ATTACK
    /// here and attack there.
    /// </summary>
    public static readonly string[] ALL_ANIMS = [ANIM_INTRO, ANIM_IDLE, ANIM_RUN, ANIM_LANE_SWAP_LEFT, ANIM_LANE_SWAP_RIGHT, ANIM_ATTACK, ANIM_ATTACK_2, ANIM_OUTRO, ANIM_DODGE];

    /// <summary>In the order of <see cref="ALL_ANIMS"/>.</summary>
    public OrvAnimationClip?[] GetAnimationClips() => [intro, idle, run, laneSwapLeft, laneSwapRight, attack, attack2, outro, dodge];
}
