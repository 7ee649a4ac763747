namespace Emberway.Engine;

/// <summary>What fades and gathers the widgets below it: another widget or a panel.</summary>
interface IUIPart
{
    /// <summary>Its own alpha times that of everything around it.</summary>
    float FinalAlpha { get; }

    /// <summary>The panel that draws what stands below it.</summary>
    UIPanel? PanelBelow { get; }

    bool Destroyed { get; }
}

static class UIPart
{
    /// <summary>The nearest part above an object, not on it.</summary>
    public static IUIPart? Above(Transform transform)
    {
        for (var at = transform.Parent; at is not null; at = at.Parent)
        {
            if (On(at.Object) is { } part)
                return part;
        }
        return null;
    }

    /// <summary>An object's own part; a panel lies around a widget on the same object.</summary>
    public static IUIPart? On(SceneObject item)
    {
        IUIPart? panel = null;
        var components = item.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is UIWidget widget)
                return widget;
            panel ??= components[i] as UIPanel;
        }
        return panel;
    }

    /// <summary>A part that joins or leaves a living tree must be noticed by the widgets that are there already.</summary>
    public static void Announce(SceneObject item)
    {
        for (var i = 0; i < item.Transform.ChildCount; i++)
        {
            var child = item.Transform.GetChild(i).Object;
            if (!child.ActiveInTree)
                continue;
            for (var c = 0; c < child.Components.Count; c++)
                (child.Components[c] as UIWidget)?.FindPlace();
            Announce(child);
        }
    }
}
