namespace Emberway;

/// <summary>The figures by which menus show the hero.</summary>
public sealed partial class Game
{
    public static void ToggleDisplayPlayer(bool state)
    {
        if (displayPlayer.Exists())
            displayPlayer.Object.SetActive(state);
    }
}
