namespace Emberway;

/// <summary>Templates and pools of the interface's reusable components.</summary>
public static class UIComponents
{
    public static SceneObject? GetTemplateOfName(string name)
    {
        var path = "UI/Components/" + name;
        var template = Resources.Load<SceneObject>(path);
        if (template is null)
            Log.Error($"There is no part {path}");
        return template;
    }

    /// <summary>Assigns the fields that are named like parts of the object, and reports missing parts.</summary>
    public static void Bind(object owner, SceneObject item)
    {
        var missing = InstaFinderUtils.BindAll(owner, item);
        if (missing.Count > 0)
            Log.Error($"{item.Name} lacks {string.Join(", ", missing)}");
    }

    /// <summary>Returns a pooled object of that name or a new one; null when there is no template.</summary>
    public static SceneObject? ObjFromTemplate(string name, Transform parent) =>
        GetTemplateOfName(name) is { } template ? ObjectPooling.Spawn(template, name, parent.Position, 0, parent) : null;

    /// <summary>Returns a pooled component or a new one, always as the parent's last child: grids show their children in that order.</summary>
    public static T? ObjFromTemplate<T>(string name, Transform? parent)
        where T : OrvCmp, new()
    {
        if (GetTemplateOfName(name) is not { } template || ObjectPooling.Spawn<T>(name, template) is not { } made)
            return null;
        if (parent is null)
            return made;
        made.transform.SetParent(parent, false);
        made.transform.SiblingIndex = parent.ChildCount - 1;
        return made;
    }

    /// <summary>Returns all components of the list to their pools.</summary>
    public static void CleanupOrvCmpList<T>(List<T>? list)
        where T : OrvCmp
    {
        if (list is null)
            return;
        foreach (var part in list)
            part.Destroy();
        list.Clear();
    }

    public static void ShowSpinner(OrvUIAnim spinner) => spinner.PlayAnimation(UIAnimationType.Spinner);

    public static void HideSpinner(OrvUIAnim spinner)
    {
        spinner.StopAnimation();
        spinner.Object.SetActive(false);
    }

    /// <summary>Places an icon and a price side by side, centred as a group.</summary>
    public static void CenterCurrencyIconAndPriceLabel(UISprite currencyIcon, UILabel priceLabel)
    {
        var (price, icon) = ((int)priceLabel.PrintedSize.X, currencyIcon.Width);
        var iconX = icon / 2 - (icon + price) / 2 - 1;
        currencyIcon.Transform.LocalPosition = currencyIcon.Transform.LocalPosition with { X = iconX };
        priceLabel.Transform.LocalPosition = priceLabel.Transform.LocalPosition with { X = price / 2 + icon / 2 + iconX + 1 };
    }
}
