/*
 * Numbers the things that a star milestone can unlock.
 */
namespace Emberway;

public partial class StarMilestone
{
    public enum Unlock
    {
        Energy = 0,
        Zone = 1,
        Relic = 2,
        Gems = 3,
        Gold = 4,
        Potion = 5,
    }
}
