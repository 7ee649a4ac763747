using System.Numerics;
using System.Reflection;
using Emberway.Engine;

namespace Emberway.Pilot;

/// <summary>What the scripted player sees of the interface: the focused view, and the uncovered objects that can be tapped.</summary>
public static class Eyes
{
    /// <summary>Three pixels, in interface units.</summary>
    const float Smallest = 3 / 150f;

    /// <summary>One pixel aside: exactly at the edge of a list a tap could already miss.</summary>
    static readonly Vector3 nearby = new(1 / 150f, 1 / 150f, 0);

    static readonly Vector2 picture = new(Screen.ArtWidth, Screen.ArtHeight);

    public static UIBase? View => UI.activePopup.OrNone() ?? UI.activeSubscreen.OrNone() ?? UI.activeScreen.OrNone();

    /// <summary>True when nothing is opening, closing or waiting to do so.</summary>
    public static bool IsCalm =>
        View is { state: UIBase.State.Active } && !UI.TransitionInProgress() && !CmpTransition.IsActive && !UIPointer.Blocked && !TipManager.IsTipActive();

    public static bool IsOnRoad => Game.state is GameState.Playing or GameState.Paused && UI.IsInHud() && !Game.startingGame;

    public static Vector2 Place(SceneObject widget) => ToPicture(UI.camera, Middle(widget));

    public static Vector2 Place(UIPanel list) => ToPicture(UI.camera, list.Bounds.Center);

    public static Vector2 PlaceInWorld(Vector3 place) => ToPicture(Game.mainCamera, place);

    static Vector2 ToPicture(Camera camera, Vector3 place) => (camera.WorldToViewport(place) - new Vector2(0.5f)) * picture;

    static Vector3 Middle(SceneObject widget) => widget.ActiveInTree && widget.Get<Collider2D>() is { } area ? area.Bounds.Center : widget.Transform.Position;

    public static bool IsInPicture(Vector2 place) => MathF.Abs(place.X) < picture.X / 2 && MathF.Abs(place.Y) < picture.Y / 2;

    public static bool CanTap(SceneObject? widget) =>
        widget is { ActiveInTree: true }
        && widget.Get<OrvButton>() is not { isDim: true }
        && IsLargeEnough(widget)
        && IsInPicture(Place(widget))
        && UIPointer.Under(Middle(widget) + nearby) == widget
        && UIPointer.Under(Middle(widget) - nearby) == widget;

    /// <summary>True when a tap at this position wouldn't reach the world.</summary>
    public static bool IsCovered(Vector2 place) => !IsInPicture(place) || Under(place) is not null;

    public static bool IsOnButton(Vector2 place) => Under(place)?.Get<OrvButton>() is not null;

    static SceneObject? Under(Vector2 place) => UIPointer.Under(UI.camera.ViewportToWorld(place / picture + new Vector2(0.5f)));

    static bool IsLargeEnough(SceneObject widget) => widget.Get<Collider2D>() is { } area && MathF.Min(area.Bounds.Size.X, area.Bounds.Size.Y) >= Smallest;

    /// <summary>All objects that would react to a tap now.</summary>
    public static List<SceneObject> Buttons() =>
        [.. Everywhere<Collider2D>().Select(area => area.Object).Where(item => item.Components.Any(part => part is IUIEvents && part.Enabled) && CanTap(item))];

    static IEnumerable<T> Everywhere<T>()
        where T : class => Scene.Roots.Where(root => root.ActiveSelf).SelectMany(root => root.GetAllInChildren<T>(false));

    /// <summary>The first of these names whose button can be tapped.</summary>
    public static SceneObject? Button(params string[] names)
    {
        var buttons = Buttons();
        return names.Select(name => buttons.Find(button => button.Name == name)).FirstOrDefault(button => button is not null);
    }

    /// <summary>All cards, slots or nodes of one type in the focused view, including those outside the visible part of a list.</summary>
    public static List<T> All<T>()
        where T : OrvCmp
    {
        IEnumerable<object> views = View is ScreenGame or null
            ? Everywhere<UIInnerScreen>()
            : [View, .. View.Object.GetAllInChildren<UIInnerScreen>(false), .. View.Object.GetAllInChildren<MailReader>(false)];
        HashSet<OrvCmp> found = [];
        foreach (var view in views)
            CollectParts(view, found);
        return [.. found.OfType<T>()];
    }

    /// <summary>The scene doesn't know the types behind its objects, so they are collected from the views that created them.</summary>
    static void CollectParts(object owner, HashSet<OrvCmp> found)
    {
        foreach (
            var value in owner.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).Select(field => field.GetValue(owner))
        )
        {
            foreach (var part in value as IEnumerable<OrvCmp?> ?? [value as OrvCmp])
            {
                // Long lists deactivate objects that are scrolled far away.
                if (part is { transform.Parent.Object.ActiveInTree: true } && (part.gameObject.ActiveSelf || part != value) && found.Add(part))
                    CollectParts(part, found);
            }
        }
    }

    public static string Views() =>
        $"{Game.state}: {UI.activeScreen.OrNone()?.subType}/{UI.activeSubscreen.OrNone()?.subType}/{UI.activePopup.OrNone()?.subType} ({View?.state})";

    public static string Situation() =>
        $"It is {Views()}, held by [{string.Join(", ", Game.PausedBy.Concat(UIPointer.Blockers))}], with the buttons [{string.Join(", ", Buttons().Select(button => button.Name))}].";
}
