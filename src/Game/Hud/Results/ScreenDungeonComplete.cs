namespace Emberway;

/// <summary>The results of a completed dungeon. The hero cheers until the panel has come down.</summary>
public sealed class ScreenDungeonComplete : ScreenVictory
{
    UIWidget DungeonContainer_UIWidget = null!;
    UISprite DungeonIcon_UISprite = null!;

    public static DungeonDef? lastDungeon;

    /// <summary>The panel has come down, so the hero can stop cheering.</summary>
    public static bool wipedIn;

    protected override UIWidget Badge => DungeonContainer_UIWidget;

    protected override UISprite BadgeIcon => DungeonIcon_UISprite;

    protected override (string Name, string Icon) Place => lastDungeon is { } dungeon ? (dungeon.Name, dungeon.LargeIcon) : ("", "");

    protected override void WipedIn() => wipedIn = true;

    protected override IEnumerator TransOutCR()
    {
        wipedIn = false;
        return base.TransOutCR();
    }

    [StaticReset]
    internal static void ResetStatics() => (lastDungeon, wipedIn) = (null, false);
}
