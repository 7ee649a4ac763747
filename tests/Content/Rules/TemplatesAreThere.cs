using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

public sealed class TemplatesAreThere : Rule
{
    static readonly string[] Kinds = ["template", "prefab"];

    public override IEnumerable<string> Broken(WholeContent content) =>
        from entry in content.Values<string>()
        where
            Array.Exists(Kinds, kind => entry.Field.EndsWith(kind, StringComparison.OrdinalIgnoreCase))
            && entry.Value.Length > 0
            && Resources.Load<SceneObject>(entry.Value) is null
        select $"{entry.Place}: there is no template \"{entry.Value}\"";
}
