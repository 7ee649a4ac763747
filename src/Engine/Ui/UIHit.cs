using System.Numerics;

namespace Emberway.Engine;

/// <summary>Finds the topmost object under a point.</summary>
static class UIHit
{
    static readonly Collider2D[] found = new Collider2D[512];

    public static SceneObject? Find(Vector3 point, int mask)
    {
        var count = Physics.OverlapCircle(new Vector2(point.X, point.Y), 1e-4f, found, mask);
        Place? top = null;
        for (var i = 0; i < count; i++)
        {
            var place = Place.Of(found[i].Object);
            if (place.Answers(point) && (top is null || Place.Compare(place, top.Value) > 0))
                top = place;
        }
        Array.Clear(found, 0, count);
        return top?.Object;
    }

    /// <summary>Returns true when an object is drawn before the panel, and so lies below it.</summary>
    public static bool IsBelow(SceneObject item, UIPanel floor) => Place.Of(item).Panel is not { } panel || Renderer.Compare(panel, floor) < 0;

    readonly record struct Place(SceneObject Object, UIWidget? Widget, UIPanel? Panel)
    {
        public static Place Of(SceneObject item)
        {
            var widget = item.Get<UIWidget>();
            return new Place(item, widget, widget?.Panel ?? item.GetInParents<UIPanel>());
        }

        public bool Answers(Vector3 point)
        {
            if (Panel is null || !Panel.ActiveAndEnabled || !Panel.IsVisible(point))
                return false;
            // A button that has been faded out can't be hit; a shield without a function blocks clicks whatever its alpha.
            return (Widget?.FinalAlpha ?? Panel.FinalAlpha) > UIPanel.Unseen || !HasFunction;
        }

        bool HasFunction
        {
            get
            {
                for (var i = 0; i < Object.Components.Count; i++)
                {
                    if (Object.Components[i] is IUIEvents && Object.Components[i].Enabled)
                        return true;
                }
                return false;
            }
        }

        /// <summary>A collider without a widget lies below all widgets of its panel: it is the background by which a list is dragged.</summary>
        public static int Compare(Place a, Place b)
        {
            var order = a.Panel == b.Panel ? 0 : Renderer.Compare(a.Panel!, b.Panel!);
            if (order == 0)
                order = (a.Widget?.Depth ?? int.MinValue).CompareTo(b.Widget?.Depth ?? int.MinValue);
            return order == 0 ? a.Object.InstanceId.CompareTo(b.Object.InstanceId) : order;
        }
    }
}
