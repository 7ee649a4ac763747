using System.Numerics;

namespace Emberway.Engine;

/// <summary>
/// After every drag of the surrounding scroll view, centres one child: the nearest to where the content would have come to rest, or the next one
/// after a long enough drag. At the ends, the content's edge is the limit.
/// </summary>
public class UICenterOnChild : Component, IUICentering
{
    UIScrollView? scrollView;

    /// <summary>The strength of the spring that moves the content; a hundred million jumps at once.</summary>
    public float SpringStrength { get; set; } = 8;

    /// <summary>A drag longer than this moves on to the next child, even when the old one is still the nearest; 0 disables this.</summary>
    public float NextPageThreshold { get; set; }

    /// <summary>Raised when the content has come to rest.</summary>
    public event Action? Finished;

    /// <summary>Raised as soon as the target has been chosen.</summary>
    public event Action<SceneObject?>? Centered;

    public SceneObject? CenteredObject { get; private set; }

    protected override void OnEnable()
    {
        scrollView = Object.GetInParents<UIScrollView>();
        if (scrollView is null)
        {
            Log.Warning($"{Name}: centring needs a scroll view above it");
            return;
        }
        scrollView.Centering = this;
        Recenter();
    }

    protected override void OnDisable()
    {
        if (scrollView?.Centering == this)
            scrollView.Centering = null;
    }

    public void Recenter()
    {
        if (scrollView.OrNone() is not { } view)
            return;
        var middle = view.Panel.ClipArea.Center - view.Coast;
        var (nearest, index) = FindNearest(view, middle);
        if (nearest is null)
            return;
        CenterOn(NextPage(view, nearest, index) ?? nearest);
    }

    (Transform? Child, int Index) FindNearest(UIScrollView view, Vector2 middle)
    {
        (Transform? Child, int Index) best = default;
        var distance = float.MaxValue;
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var child = Transform.GetChild(i);
            var away = Vector2.DistanceSquared(RestingPlace(view, child), middle);
            if (!child.Object.ActiveInTree || away >= distance)
                continue;
            (best, distance) = ((child, i), away);
        }
        return best;
    }

    /// <summary>The place that is compared when the nearest child is looked for.</summary>
    protected virtual Vector2 RestingPlace(UIScrollView view, Transform child) => PlaceOf(view, child);

    protected static Vector2 PlaceOf(UIScrollView view, Transform child)
    {
        var place = view.Transform.InverseTransformPoint(child.Position);
        return new Vector2(view.MovesX ? place.X : view.Panel.ClipArea.Center.X, view.MovesY ? place.Y : view.Panel.ClipArea.Center.Y);
    }

    /// <summary>The neighbour in the direction of the drag, if the previously centred child is still the nearest.</summary>
    Transform? NextPage(UIScrollView view, Transform nearest, int index)
    {
        if (NextPageThreshold <= 0 || nearest.Object != CenteredObject)
            return null;
        var drag = UIPointer.TotalDrag;
        var towards = view.MovesX ? -drag.X : drag.Y;
        return MathF.Abs(towards) <= NextPageThreshold ? null : Neighbour(index, Math.Sign(towards));
    }

    Transform? Neighbour(int index, int direction)
    {
        for (var i = index + direction; i >= 0 && i < Transform.ChildCount; i += direction)
        {
            if (Transform.GetChild(i).Object.ActiveInTree)
                return Transform.GetChild(i);
        }
        return null;
    }

    public void Turn(int direction)
    {
        if (CenteredObject.OrNone() is { } page && Neighbour(page.Transform.SiblingIndex, direction) is { } next)
            CenterOn(next);
    }

    /// <summary>Centres a child; null only clears the last one.</summary>
    public void CenterOn(Transform? target)
    {
        CenteredObject = target?.Object;
        if (target is not null && scrollView.OrNone() is { } view)
        {
            view.ForgetBounds();
            var distance = Within(view, view.Panel.ClipArea.Center - PlaceOf(view, target));
            var scale = view.Transform.LocalScale;
            UISpringPanel.Begin(view.Object, view.Transform.LocalPosition + new Vector3(distance.X * scale.X, distance.Y * scale.Y, 0), SpringStrength, () =>
                Finished?.Invoke()
            );
        }
        Centered?.Invoke(CenteredObject);
    }

    /// <summary>Limits the distance so that the view doesn't scroll beyond the content's ends.</summary>
    protected virtual Vector2 Within(UIScrollView view, Vector2 distance)
    {
        var (seen, content) = (view.Panel.ClipArea, view.ContentBounds);
        if (view.MovesX && content.Width > seen.Width)
            distance.X = Math.Clamp(distance.X, seen.Right - content.Right, seen.X - content.X);
        if (view.MovesY && content.Height > seen.Height)
            distance.Y = Math.Clamp(distance.Y, seen.Top - content.Top, seen.Y - content.Y);
        return distance;
    }
}
