namespace Emberway.Forge;

/// <summary>The ids of the monsters' sounds in the game.</summary>
public static class MonsterNoise
{
    public const int Startled = 2049;
    public const int Groan = 2109;
    public const int Creak = 2111;
    public const int Slash = 3001;
    public const int Bite = 3003;
    public const int Swipe = 3004;
    public const int Ghost = 3005;
    public const int Sling = 3011;
    public const int SmallSwipe = 3012;
    public const int Spell = 3013;
    public const int Pound = 3014;
    public const int Rocks = 3016;
    public const int Phantom = 3017;
    public const int Shadow = 3018;
    public const int Squish = 3019;
    public const int Snore = 11049;
}
