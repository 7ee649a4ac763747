namespace Emberway.Engine;

/// <summary>An image that a camera draws into and that other objects can show.</summary>
public sealed class RenderTexture(string name, int width, int height) : IDisposable
{
    public Texture Texture { get; } = new(name, width, height, () => new Pixels(width, height));

    public void Dispose() => Texture.Dispose();
}
