namespace Emberway;

public static partial class FXManager
{
    /// <summary>A word that rises over the fighters.</summary>
    public sealed class FXLabel : FXBase
    {
        public UILabel Label = null!;
        public UIInGameLabelType style;
        public FXLabelType type;

        /// <summary>How much of the velocity is left; below 0 it falls.</summary>
        public float force;
        public float forceSpeed;
        public float fadeSpeed;

        /// <summary>Seconds that it hangs at the top.</summary>
        public float apexWaitTime;
        public bool waitedOnApex;
        public float curAlpha;
        public float curWait;
        public float curFadeWait;
        public float curApexWait;

        /// <summary>Units of the interface a second.</summary>
        public Vector2 Velocity;
    }
}
