namespace Emberway;

/// <summary>Scrolls the texture on the same object, also while the game is paused.</summary>
public sealed class UITextureMover : UIMotion
{
    UITexture? texture;

    protected override void Advance(float dt)
    {
        texture ??= Object.Get<UITexture>();
        if (texture is null || UI.CurrentSettings is not { } settings)
            return;
        var way = settings.BGDirection * settings.BGSpeed * Clock.UnscaledDelta;
        texture.UV = texture.UV with { X = texture.UV.X + way.X, Y = texture.UV.Y + way.Y };
    }
}
