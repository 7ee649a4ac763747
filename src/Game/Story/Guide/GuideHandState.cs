namespace Emberway;

public enum GuideHandState
{
    Inactive = 0,
    Moving = 1,
    AtTarget = 2,
}
