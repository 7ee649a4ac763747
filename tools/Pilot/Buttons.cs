using System.Numerics;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>The hero's buttons in a run, judged by what they show: a bright frame, a picture, and a number that isn't none.</summary>
public sealed class Buttons
{
    const string Bright = "frame_2";

    readonly record struct Seen(SceneObject Object, UISprite Frame, UISprite Picture, UISprite Rest, UILabel Number, bool Heals);

    readonly List<Seen> buttons = [];

    public Buttons()
    {
        foreach (var part in Scene.Find("ScreenHUD")?.GetAllInChildren<UIWidget>() ?? [])
        {
            if (part.Object.Name is "CmpHudButton" or "CmpHealButton" && part.Object.Find("Button") is { } button)
                buttons.Add(new Seen(button, Part<UISprite>(part, "Button"), Part<UISprite>(part, "Item"), Part<UISprite>(part, "Cooldown"), Part<UILabel>(part, "Label"), part.Object.Name == "CmpHealButton"));
        }
    }

    static T Part<T>(UIWidget button, string name) where T : class => button.Object.Find(name)!.Get<T>()!;

    public SceneObject? Potion => buttons.Find(button => button.Heals && IsReady(button)).Object;

    /// <summary>Any that does something now, but for the potions.</summary>
    public SceneObject? Ready => buttons.Find(button => !button.Heals && IsReady(button)).Object;

    static bool IsReady(Seen button) => button.Frame.IsVisible && button.Frame.Sprite == Bright && button.Picture.Sprite != "" && button.Number.Text != "x0"
        && (!button.Rest.Object.ActiveInTree || button.Rest.FillAmount <= 0) && (!button.Heals || button.Number.Text != "") && IsInPicture(button.Object);

    static bool IsInPicture(SceneObject item) => MathF.Abs(Place(item).X) < Screen.ArtWidth / 2f && MathF.Abs(Place(item).Y) < Screen.ArtHeight / 2f;

    /// <summary>In interface pixels from the middle of the picture.</summary>
    public static Vector2 Place(SceneObject item) => (UI.camera.WorldToViewport(item.Transform.Position) - new Vector2(0.5f)) * new Vector2(Screen.ArtWidth, Screen.ArtHeight);
}
