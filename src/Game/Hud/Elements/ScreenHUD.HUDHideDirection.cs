namespace Emberway;

public sealed partial class ScreenHUD
{
    /// <summary>The edge beyond which a group waits.</summary>
    public enum HUDHideDirection
    {
        Up = 0,
        Down = 1,
        Left = 2,
        Right = 3,
    }
}
