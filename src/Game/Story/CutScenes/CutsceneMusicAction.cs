/*
 * Selects which Audio call a MusicKeyFrame makes.
 */
namespace Emberway;

public enum CutsceneMusicAction
{
    Play = 0,
    CrossFadeIn = 1,
    FadeOut = 2,
    FadeBack = 3,
    Stop = 4,
}
