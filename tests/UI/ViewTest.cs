using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Views;

/// <summary>The running game with simple test views, under names for which the game itself has no view.</summary>
public abstract class ViewTest : IDisposable
{
    protected const UISubType ScreenA = UISubType.ScreenCreateChar;
    protected const UISubType ScreenB = UISubType.ScreenRaidOver;
    protected const UISubType SubScreen = UISubType.SubScreenBlacksmith;
    protected const UISubType PopupA = UISubType.PopupGuildDetails;
    protected const UISubType PopupB = UISubType.PopupBannerSelect;
    protected const UISubType Missing = UISubType.PopupAreaComplete;

    readonly string folder = Directory.CreateTempSubdirectory("emberway-").FullName;

    protected ViewTest()
    {
        ComponentTypes.Register(typeof(PlainView).Assembly);
        game = new TestGame();
        Resources.AddRoot(folder);
        foreach (var view in new[] { $"Screens/{ScreenA}", $"Screens/{ScreenB}", $"SubScreens/{SubScreen}", $"Popups/{PopupA}", $"Popups/{PopupB}" })
            Write(
                $"UI/{view}.xml",
                $"""<Object name="{Path.GetFileName(view)}"><UIPanel /><PlainView /><Object name="Ground"><UIWidget size="170 300" /><BoxCollider2D /></Object></Object>"""
            );
        game.UntilInHub();
        // The largest tables are still being loaded.
        game.Steps(30);
        game.Complaints.Clear();
    }

    protected readonly TestGame game;

    protected void Write(string file, string text)
    {
        var path = Path.Combine(folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.WriteAllText(path, text);
    }

    protected static PlainView? Popup => UI.activePopup as PlainView;

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(folder, true);
        GC.SuppressFinalize(this);
    }
}
