using Emberway.Engine;
using Emberway.Tests.Run;
using Emberway.Tests.Views;

namespace Emberway.Tests.Classes;

/// <summary>The hero's tab, from which abilities and skills are opened.</summary>
public abstract class LearningTest : PopupTest
{
    protected void OpenFromHeroTab(string button)
    {
        ScreenGame.instance!.SelectTab(InnerScreenType.InnerScreenPlayer_V3, true, null);
        game.Steps(2);
        game.Tap(button);
        game.Until(() => UI.activeSubscreen is { state: UIBase.State.Active, hasFocus: true });
    }

    /// <summary>The text in that part of the open sub-screen; null while the part is hidden.</summary>
    protected static string? Shown(string part) =>
        Part(part)?.Get<UIWidget>() switch
        {
            UILabel label => label.Text,
            UISprite sprite => sprite.Sprite,
            _ => null,
        };

    static SceneObject? Part(string name) => UI.activeSubscreen!.Object.GetAllInChildren<Transform>(false).FirstOrDefault(child => child.Name == name)?.Object;

    protected void Press(string part) => game.Tap(TestGame.Find($"{UI.activeSubscreen!.Name}/{part}"));

    /// <summary>Answers the question that appears, and waits until the sub-screen accepts taps again.</summary>
    protected void Answer(string button)
    {
        Opened(UISubType.PopupConfirm);
        game.Tap($"PopupConfirm/{button}");
        Closed();
        game.Steps(2);
    }
}
