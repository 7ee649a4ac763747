using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Views;

/// <summary>The same player as in the base class, on the hero's tab, from which the sub-screens open.</summary>
public abstract class PageTest : PopupTest
{
    protected PageTest()
    {
        game.Tap("CharTab");
        game.Seconds(1);
    }

    protected static bool IsUp(UISubType view) => UI.IsSubScreenActive(view) && UI.activeSubscreen is { state: UIBase.State.Active, hasFocus: true };

    protected void Open(string button, UISubType view)
    {
        game.Until(() => UI.activeScreen!.hasFocus);
        game.Tap(button);
        game.Until(() => IsUp(view));
    }

    /// <summary>A part of the open sub-screen.</summary>
    protected static SceneObject Part(string path) => TestGame.Find($"{UI.activeSubscreen!.Name}/{path}");

    protected static bool Shows(string part) => UI.activeSubscreen!.Object.GetAllInChildren<Transform>(false).Exists(child => child.Name == part);

    protected static string Says(string path) => Part(path).Get<UILabel>()!.Text;
}
