namespace Emberway.Engine;

public enum UITweenRepeat
{
    Once,
    Loop,
    PingPong,
}
