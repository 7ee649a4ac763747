namespace Emberway;

public enum UIGridType
{
    Lines = 0,
    Pixels = 1,
}
