namespace Emberway.Engine;

public enum UIMovement
{
    Vertical,
    Horizontal,
    Both,
}
