namespace Emberway;

public enum ArcheryBonusType
{
    Arrow = 0,
    Time = 1,
}
