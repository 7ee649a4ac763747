namespace Emberway;

/// <summary>What the slots of minigames and of dungeons do alike.</summary>
static class GameSlots
{
    const string MysteryIcon = "area_icon_mystery";

    /// <param name="icon">None while the game hasn't been found.</param>
    public static void ShowIcon(UISprite sprite, string? icon, string atlas)
    {
        sprite.Atlas = Resources.Load<SpriteSet>(icon is null ? "Atlases/UI" : atlas);
        sprite.Sprite = icon ?? MysteryIcon;
        sprite.Color = icon is null ? Colors.DISABLED_COLOR : Colors.NORMAL_COLOR;
    }

    public static void SeenNew()
    {
        ScreenGame.instance.OrNone()?.CheckForNewNotifications();
        Game.SaveLocalDataToDisk();
    }
}
