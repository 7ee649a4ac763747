namespace Emberway.Engine;

public enum UIAlign
{
    Auto,
    Left,
    Center,
    Right,
}
