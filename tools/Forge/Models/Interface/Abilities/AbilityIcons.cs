namespace Emberway.Forge;

/// <summary>The icons of the abilities.</summary>
public sealed class AbilityIcons : Atlas
{
    public override string Name => "Abilities";

    public override IEnumerable<Type> Uses => [typeof(AbilityScenes)];

    protected override void Plan()
    {
        foreach (var scene in AbilityScenes.All.Concat(AbilityScenes.Spells))
            Sprite($"ability_icon_{scene.Id}", () => Framed(AbilityScenes.Paint(scene)));
    }

    /// <summary>Adds a dark border with cut corners, so that the scene fits into any frame.</summary>
    static Picture Framed(Picture scene)
    {
        const int size = AbilityScenes.Size;
        scene.Frame(0, 0, size, size, Ramps.Black[0]);
        foreach (var (x, y) in new[] { (0, 0), (size - 1, 0), (0, size - 1), (size - 1, size - 1) })
            scene[x, y] = Ink.None;
        return scene;
    }
}
