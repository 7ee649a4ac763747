namespace Emberway;

public static class OV_SpriteExtension
{
    /// <summary>The sprite's part of its texture: size, then position, each from 0 to 1.</summary>
    public static Vector4 GetUVVec4(this Sprite sprite)
    {
        var (source, width, height) = (sprite.Source, (float)sprite.Texture.Width, (float)sprite.Texture.Height);
        return new Vector4(source.Width / width, source.Height / height, source.X / width, source.Y / height);
    }

    /// <summary>Whether the sprite is in the game camera's view. A sprite without a width counts as visible.</summary>
    public static bool WithinCamBounds(this SpriteRenderer renderer) => renderer.Bounds.Size.X <= 0 || renderer.Bounds.Intersects(CameraController.worldBounds);
}
