namespace Emberway;

/// <summary>Everything that must be known before any content is read: where it lies, and the kinds of things in it.</summary>
public static partial class GameContent
{
    public static void Open()
    {
        EngineAssets.Register();
        EngineAssets.AddGameFolders();
        ComponentTypes.Register(typeof(GameContent).Assembly);
        OrvData.Register();
    }
}
