/*
 * Distinguishes what a cut scene resumes on, with None as the value of an unset field.
 */
namespace Emberway;

public enum CutsceneResumeType
{
    None = 0,
    OnMonsterDeath = 1,
    OnKeyItem = 2,
    OnNodeWarp = 3,
}
