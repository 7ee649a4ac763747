/*
 * Tells the kinds of key frame apart. Apart from None the values are distinct powers of two, and
 * frame classes such as FadeFrame pass theirs to the base constructor.
 */
namespace Emberway;

public enum CutsceneKeyFrameType
{
    None = 0,
    Activation = 1,
    Animation = 2,
    Blocking = 4,
    Trail = 8,
    Fade = 16,
    REUSE_CHARLIE = 32,
    REUSE_BAKER = 64,
    Dialogue = 128,
    GenEffect = 256,
    REUSE_ALPHA = 512,
    SoundEffect = 1024,
    Music = 2048,
    Shake = 4096,
    ColorTint = 8192,
}
