using Emberway.Engine;
using Emberway.Tests.Run;

namespace Emberway.Tests.Hud;

/// <summary>A run with its HUD.</summary>
public abstract class HudTest : RunTest
{
    protected static ScreenHUD Hud => ScreenHUD.instance!;

    protected static bool IsShown(string widget) => Hud.Object.GetAllInChildren<Transform>(true).First(part => part.Name == widget).Object.ActiveInTree;

    protected static T Part<T>(string widget)
        where T : Component => TestGame.Find("ScreenHUD/" + widget).Get<T>()!;

    protected static string Text(string label) => Part<UILabel>(label).Text;

    protected void UntilStill() => game.Until(() => !Hud.inScreenTransition);
}
