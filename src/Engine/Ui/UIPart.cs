namespace Emberway.Engine;

/// <summary>A parent of widgets that fades and groups them: another widget or a panel.</summary>
interface IUIPart
{
    /// <summary>Its own alpha multiplied by that of all its parents.</summary>
    float FinalAlpha { get; }

    /// <summary>The panel that draws the children.</summary>
    UIPanel? PanelBelow { get; }

    bool Destroyed { get; }
}

static class UIPart
{
    /// <summary>The nearest part above an object, excluding the object itself.</summary>
    public static IUIPart? Above(Transform transform)
    {
        for (var at = transform.Parent; at is not null; at = at.Parent)
        {
            if (On(at.Object) is { } part)
                return part;
        }
        return null;
    }

    /// <summary>The part on the object itself; a panel contains a widget on the same object.</summary>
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

    /// <summary>Informs existing widgets that a part has been added to or removed from an active tree.</summary>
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
