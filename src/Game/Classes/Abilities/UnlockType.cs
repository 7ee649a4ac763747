namespace Emberway;

public enum UnlockType
{
    Skill = 0,
    AbilityBookItem = 1,
}
