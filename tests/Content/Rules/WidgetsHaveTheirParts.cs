using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

/// <summary>Widgets and views find their parts by name; a part with another name would stay empty.</summary>
public sealed class WidgetsHaveTheirParts : Rule
{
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
        }
    }

    static SceneObject? Find(string path) => Resources.TryFind($"{path}.xml", out _) ? Resources.Load<SceneObject>(path) : null;
}
