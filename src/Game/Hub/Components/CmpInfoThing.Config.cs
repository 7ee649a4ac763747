namespace Emberway;

public sealed partial class CmpInfoThing
{
    /// <summary>In seconds; places in the interface's world.</summary>
    public sealed class Config
    {
        public Vector2 startScale = new(0.35f);
        public float fadeInTime = 0.2f;
        public float fadeAwayTime = 0.2f;
        public float transTime = 0.3f;

        /// <summary>How high it rests above what was touched, besides its own height.</summary>
        public float finalYOffset = 0.1f;

        public float showingTime = 3;
    }
}
