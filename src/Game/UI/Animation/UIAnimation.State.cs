/*
 * Marks whether an animation may still be seen: OrvUIAnim.Stop sets Dead, Reset sets Active.
 */
namespace Emberway;

public sealed partial class UIAnimation
{
    public enum State
    {
        Active = 0,
        Dead = 1,
    }
}
