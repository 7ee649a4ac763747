using System.Reflection;
using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>
/// Widgets and views find their parts by name; a part with another name would stay empty. A window whose template has a close button needs a field for
/// it, or a click on it would do nothing.
/// </summary>
public sealed class WidgetsHaveTheirParts : Rule
{
    const string CloseButton = "Close_OrvButton";

    static readonly string[] viewFolders = ["Screens", "SubScreens", "Popups"];

    public override IEnumerable<string> Broken(WholeContent content)
    {
        var widgets = typeof(OrvCmp)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(OrvCmp)) && !type.IsAbstract)
            .Select(type => (type, Find($"UI/Components/{type.Name}")));
        var views = typeof(UIBase)
            .Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(UIBase)) && !type.IsAbstract)
            .Select(type => (type, viewFolders.Select(folder => Find($"UI/{folder}/{type.Name}")).FirstOrDefault(found => found is not null)));
        foreach (var (type, template) in widgets.Concat(views))
        {
            foreach (var part in template is null ? [] : InstaFinderUtils.BindAll(Activator.CreateInstance(type)!, template))
                yield return $"{type.Name} lacks {part}";
            if (type.IsSubclassOf(typeof(UIWindow)) && HasCloseButton(template) && !HasField(type, CloseButton))
                yield return $"{type.Name} has no field {CloseButton}, so its close button does nothing";
        }
    }

    static bool HasCloseButton(SceneObject? template)
    {
        if (template is null)
            return false;
        InstaFinderUtils.DicAll(template, out var parts);
        return parts.ContainsKey(CloseButton);
    }

    static bool HasField(Type? type, string name) =>
        type is not null
        && (type.GetField(name, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic) is not null || HasField(type.BaseType, name));

    static SceneObject? Find(string path) => Resources.TryFind($"{path}.xml", out _) ? Resources.Load<SceneObject>(path) : null;
}
