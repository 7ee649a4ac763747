namespace Emberway;

public enum ProjectileAI
{
    NonHoming = 0,
    Homing = 1,
    Boomerang = 2,
    SinWave = 3,
    FollowPath = 4,
    Parasite = 5,
    StraightForward = 6,
    Chillen = 7,
    SinWaveThenHoming = 8,
}
