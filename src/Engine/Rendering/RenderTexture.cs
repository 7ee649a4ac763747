namespace Emberway.Engine;

/// <summary>A picture that a camera draws into and that others show.</summary>
public sealed class RenderTexture : IDisposable
{
    public RenderTexture(string name, int width, int height) => Texture = new Texture(name, width, height, () => new Pixels(width, height));

    public Texture Texture { get; }

    public object? Handle { get; set; }

    public void Dispose()
    {
        (Handle as IDisposable)?.Dispose();
        Handle = null;
        Texture.Dispose();
    }
}
