/*
 * Supplies the face clips of a speaking character and plays them by mood. MakeClips builds clips
 * from sprite names where the template has none; it has to run before FillAnimatorWithClips, which
 * registers the clips under the names from GetMoodIdle and GetMoodTalk. PlayIdleAnim and
 * PlayTalkAnim ask for the same names, so an animator must be filled for this character before
 * either is called.
 */
namespace Emberway;

/// <summary>A speaking character: names, a face for each mood, and the speed and sound of the speech.</summary>
public class CharDef
{
    public Character character;
    public UIOrvAnimClip? idleAnimHappy;
    public UIOrvAnimClip? talkAnimHappy;
    public UIOrvAnimClip? idleAnimSad;
    public UIOrvAnimClip? talkAnimSad;
    public UIOrvAnimClip? idleAnimAngry;
    public UIOrvAnimClip? talkAnimAngry;
    public UIOrvAnimClip? idleAnimNormal;
    public UIOrvAnimClip? talkAnim;
    public UIOrvAnimClip? idleAnimScared;
    public UIOrvAnimClip? talkAnimScared;
    public string atlas = "";

    /// <summary>
    /// The name under which the face's sprites are stored in the atlas: face_happy, face_happy_talk and so on. Clips in the template take precedence.
    /// </summary>
    public string face = "";
    public float pauseLength = 0.1f;
    public SpeechSpeed speechSpeed = SpeechSpeed.Medium;
    public SoundFXType speechSound;

    public string Name => Game.TEXT($"ui_char_name_{(int)character}");

    public string FullName => Game.TEXT($"ui_char_full_name_{(int)character}");

    /// <summary>
    /// Happy gives idleHappy; a number that the enum doesn't define gives idleNormal, a name under
    /// which a clip can be registered.
    /// </summary>
    public static string GetMoodIdle(DialogMood mood) => "idle" + (Enum.IsDefined(mood) ? mood : DialogMood.Normal);

    public static string GetMoodTalk(DialogMood mood) => "talk" + (Enum.IsDefined(mood) ? mood : DialogMood.Normal);

    const float LooksOn = 2.4f;
    const float Blink = 0.1f;
    const float Syllable = 0.09f;

    public void MakeClips()
    {
        // With an empty face there are no sprite names to build from, so only the template's clips
        // remain.
        if (face == "")
            return;
        (idleAnimNormal, talkAnim) = (idleAnimNormal ?? Still("normal"), talkAnim ?? Talking("normal"));
        (idleAnimHappy, talkAnimHappy) = (idleAnimHappy ?? Still("happy"), talkAnimHappy ?? Talking("happy"));
        (idleAnimSad, talkAnimSad) = (idleAnimSad ?? Still("sad"), talkAnimSad ?? Talking("sad"));
        (idleAnimAngry, talkAnimAngry) = (idleAnimAngry ?? Still("angry"), talkAnimAngry ?? Talking("angry"));
        (idleAnimScared, talkAnimScared) = (idleAnimScared ?? Still("scared"), talkAnimScared ?? Talking("scared"));
    }

    /// <summary>
    /// The normal face looks for 2.4 s and blinks for 0.1 s; the other moods show the same picture
    /// in both frames and need no blink sprite.
    /// </summary>
    UIOrvAnimClip Still(string mood) => Clip((mood, LooksOn), (mood == "normal" ? "blink" : mood, Blink));

    UIOrvAnimClip Talking(string mood) => Clip((mood, Syllable), (mood + "_talk", Syllable));

    /// <summary>
    /// The last picture names the clip: with the face fox, Still("normal") gives fox_blink, made of
    /// the sprites fox_normal and fox_blink.
    /// </summary>
    UIOrvAnimClip Clip(params (string Picture, float Time)[] frames) =>
        new()
        {
            atlas = atlas,
            Name = $"{face}_{frames[^1].Picture}",
            frames = [.. frames.Select(frame => new UIOrvAnimFrame { spriteName = $"{face}_{frame.Picture}", time = frame.Time })],
        };

    /// <summary>Adds the face's clips for all moods. A mood without sprites uses the normal face.</summary>
    public void FillAnimatorWithClips(UIOrvAnimator animator)
    {
        animator.ClearClips();
        foreach (
            var (mood, idle, talk) in new[]
            {
                (DialogMood.Normal, idleAnimNormal, talkAnim),
                (DialogMood.Happy, idleAnimHappy, talkAnimHappy),
                (DialogMood.Sad, idleAnimSad, talkAnimSad),
                (DialogMood.Angry, idleAnimAngry, talkAnimAngry),
                (DialogMood.Scared, idleAnimScared, talkAnimScared),
            }
        )
        {
            // The fallback to the normal clip matters when face is empty, since MakeClips
            // otherwise fills the clips of all five moods. If the normal clip is missing too,
            // nothing is registered for the mood.
            if ((idle ?? idleAnimNormal) is { } still)
                animator.AddClip(GetMoodIdle(mood), still);
            if ((talk ?? talkAnim) is { } talking)
                animator.AddClip(GetMoodTalk(mood), talking);
        }
    }

    public void PlayIdleAnim(UIOrvAnimator animator, DialogMood mood) => animator.PlayAnimationName(GetMoodIdle(mood));

    public void PlayTalkAnim(UIOrvAnimator animator, DialogMood mood) => animator.PlayAnimationName(GetMoodTalk(mood));
}
