using Emberway.Engine;

namespace Emberway.Tests.Content.Rules;

public sealed class RemindersHavePictures : Rule
{
    public override IEnumerable<string> Broken(WholeContent content) =>
        Game
            .Def.localNotificationDefs.notificationDefs.SelectMany(def => new[] { def.androidIconLarge, def.androidIconSmall })
            .Distinct()
            .Where(icon => !Resources.TryFind($"Textures/{icon}.png", out _))
            .Select(icon => $"LocalNotificationDefs name the picture {icon}, which Textures lacks");
}
