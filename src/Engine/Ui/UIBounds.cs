using System.Numerics;

namespace Emberway.Engine;

/// <summary>The bounding box of all widgets on an object and below it. The content of a clipped panel only counts as far as it is visible.</summary>
public static class UIBounds
{
    /// <summary>The box in the object's own coordinates, or in those of another transform.</summary>
    public static Rect Relative(Transform content, bool includeInactive = false, Transform? to = null)
    {
        var box = new Box { To = to ?? content, IncludeInactive = includeInactive };
        box.Take(content, true);
        return box.Result;
    }

    /// <summary>The box in world coordinates.</summary>
    public static Bounds Absolute(Transform content, bool includeInactive = false)
    {
        var box = new Box { IncludeInactive = includeInactive };
        box.Take(content, true);
        var area = box.Result;
        return Bounds.FromSize(new Vector3(area.Center, 0), new Vector3(area.Size, 0));
    }

    struct Box()
    {
        public Transform? To;
        public bool IncludeInactive;
        Vector2 min = new(float.MaxValue);
        Vector2 max = new(float.MinValue);

        public readonly Rect Result => min.X > max.X ? default : Rect.FromMinMax(min, max);

        public void Take(Transform at, bool first)
        {
            if (!first && !IncludeInactive && !at.Object.ActiveSelf)
                return;
            if (!first && at.Object.Get<UIPanel>() is { IsClipped: true } panel)
            {
                Add(panel.Corners);
                return;
            }
            var components = at.Object.Components;
            for (var i = 0; i < components.Count; i++)
            {
                if (components[i] is UIWidget { Width: > 0, Height: > 0 } widget && (widget.Enabled || IncludeInactive))
                    Add(widget.Corners);
            }
            for (var i = 0; i < at.ChildCount; i++)
                Take(at.GetChild(i), false);
        }

        void Add(UICorners corners)
        {
            for (var i = 0; i < 4; i++)
            {
                var corner = To?.InverseTransformPoint(corners[i]) ?? corners[i];
                min = Vector2.Min(min, new Vector2(corner.X, corner.Y));
                max = Vector2.Max(max, new Vector2(corner.X, corner.Y));
            }
        }
    }
}
