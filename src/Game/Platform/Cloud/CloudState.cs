namespace Emberway;

public enum CloudState
{
    Idle = 0,
    Saving = 1,
    Loading = 2,
}
