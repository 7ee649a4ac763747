using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>The hero's buttons in a run, judged by what they show: a bright frame, an icon, and a number other than 0.</summary>
public sealed class HudButtons
{
    const string Bright = "hud_slot";

    readonly record struct Seen(UISprite Frame, UISprite Picture, UISprite Rest, UILabel Number, bool Heals);

    readonly List<Seen> buttons = [];

    public HudButtons()
    {
        foreach (var part in ScreenHUD.instance!.Object.GetAllInChildren<UIWidget>().Select(widget => widget.Object))
        {
            if (part.Name is "CmpHudButton" or "CmpHealButton")
                buttons.Add(
                    new Seen(
                        Part<UISprite>(part, "Button"),
                        Part<UISprite>(part, "Item"),
                        Part<UISprite>(part, "Cooldown"),
                        Part<UILabel>(part, "Label"),
                        part.Name == "CmpHealButton"
                    )
                );
        }
    }

    static T Part<T>(SceneObject button, string name)
        where T : class => button.Find(name)!.Get<T>()!;

    public SceneObject? Potion => buttons.Find(button => button.Heals && button.Number.Text != "" && IsReady(button)).Frame?.Object;

    /// <summary>Any ability, item, tool or form that can be used now.</summary>
    public SceneObject? AnyReady(Random luck) =>
        buttons.FindAll(button => !button.Heals && IsReady(button)) is [_, ..] ready ? ready[luck.Next(ready.Count)].Frame.Object : null;

    static bool IsReady(Seen button) =>
        button.Frame is { IsVisible: true, Sprite: Bright }
        && button.Picture.Sprite != ""
        && button.Number.Text != "x0"
        && (!button.Rest.Object.ActiveInTree || button.Rest.FillAmount <= 0)
        && Eyes.CanTap(button.Frame.Object);
}
