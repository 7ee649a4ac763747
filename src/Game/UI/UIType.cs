namespace Emberway;

public enum UIType
{
    Popup = 0,
    SubScreen = 1,
    Screen = 2,
}
