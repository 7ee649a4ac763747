namespace Emberway;

public enum WaveType
{
    NORMAL = 0,
    EVENT = 1,
    END_OF_LEVEL = 2,
    BOSS = 3,
}
