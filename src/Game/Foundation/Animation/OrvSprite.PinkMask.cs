namespace Emberway;

public sealed partial class OrvSprite
{
    /// <summary>A picture that shines through the mask's colour and drifts.</summary>
    public sealed class PinkMask
    {
        public Texture? texture;
        public float pinkMaskTransX = 0.5f;
        public float pinkMaskTransY = 0.5f;
    }
}
