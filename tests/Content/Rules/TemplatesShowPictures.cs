using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

public sealed class TemplatesShowPictures : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        from folder in new[] { "Components", "Parts", "Screens", "SubScreens", "Popups" }
        from name in Resources.Names($"UI/{folder}")
        from sprite in Resources.Load<SceneObject>($"UI/{folder}/{name}")?.GetAllInChildren<UISprite>() ?? []
        where sprite.Sprite != "" && sprite.Atlas?.Find(sprite.Sprite) is null
        select $"UI/{folder}/{name}: there is no sprite \"{sprite.Sprite}\" for {sprite.Name}";
}
