namespace Emberway;

public enum SuperAbilityState
{
    NotActive = 0,
    Intro = 1,
    Active = 2,
}
