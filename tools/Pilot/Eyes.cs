using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>What a player can tap: buttons that he sees, with nothing before them.</summary>
public static class Eyes
{
    static readonly List<OrvButton> buttons = [];

    /// <summary>The view that has him now.</summary>
    public static UIBase? View => UI.activePopup.OrNone() ?? UI.activeSubscreen.OrNone() ?? UI.activeScreen.OrNone();

    public static List<OrvButton> Buttons()
    {
        buttons.Clear();
        foreach (var root in Scene.Roots)
            root.Collect(buttons, false);
        buttons.RemoveAll(button => button.sprite is { IsVisible: false } || UIPointer.Under(Middle(button.Object)) != button.Object);
        return buttons;
    }

    static Vector3 Middle(SceneObject item) => item.Get<Collider2D>() is { } area ? new Vector3(area.Bounds.Center.X, area.Bounds.Center.Y, 0) : item.Transform.Position;

    public static OrvButton? Button(string name) => Buttons().Find(button => button.Object.Name == name);
}
