namespace Emberway.Forge;

/// <summary>The shadows of actors on the ground; the light comes from the upper left.</summary>
public sealed class Shadows : SpriteWork
{
    static readonly Ink shade = new(0x1a1230, 78);

    protected override string Path => "Sprites/effects/shadows";
    protected override int Width => 128;
    protected override int Height => 48;
    protected override int PivotY => Height / 2;

    protected override void Plan()
    {
        Sprite("small", () => Shadow(6, 2.5f));
        Sprite("medium", () => Shadow(10, 4));
        Sprite("large", () => Shadow(18, 7));
        for (var i = 1; i <= 6; i++)
        {
            var near = i / 6f;
            Sprite($"falling_{i}", () => Shadow(15 * near, 6 * near));
        }
        Sprite("huge", () => Shadow(48, 18, 4));
    }

    /// <param name="before">How far the shadow reaches out in front of a figure with large feet.</param>
    Picture Shadow(float width, float height, float before = 0) => new Picture(Width, Height).Oval(PivotX + width / 6, PivotY + before, width, height, shade);
}
