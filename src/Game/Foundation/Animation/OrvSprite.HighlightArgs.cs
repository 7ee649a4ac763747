namespace Emberway;

public sealed partial class OrvSprite
{
    /// <summary>A flash: how bright, how long and along which curve.</summary>
    public sealed class HighlightArgs
    {
        public Color color = Color.White;
        public float highlightMax;
        public float time;
        public Curve? curve;
    }
}
