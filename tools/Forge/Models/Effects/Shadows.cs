namespace Emberway.Forge;

/// <summary>What actors throw on the ground: light comes from the upper left.</summary>
public sealed class Shadows : SpriteWork
{
    private static readonly Ink shade = new(0x1a1230, 78);

    protected override string Path => "Sprites/effects/shadows";
    protected override int Width => 112;
    protected override int Height => 44;
    protected override int PivotY => Height / 2;

    protected override void Plan()
    {
        Sprite("small", () => Shadow(6, 2.5f));
        Sprite("medium", () => Shadow(10, 4));
        Sprite("large", () => Shadow(18, 7));
        Sprite("huge", () => Shadow(44, 17));
    }

    private Picture Shadow(float width, float height) =>
        new Picture(Width, Height).Oval(PivotX + width / 5, PivotY, width, height, shade);
}
