/*
 * Keeps one pooled puff together with the look it last had, so that SpawnFXRunSmoke dresses it
 * again only when type or palette changes.
 */
namespace Emberway;

public static partial class FXManager
{
    /// <summary>What a foot stirs up.</summary>
    public sealed class FXRunSmoke : FXBase
    {
        /// <summary>
        /// Starts as None so that the first real step dresses the puff.
        /// </summary>
        public FootStepType currentType = FootStepType.None;
        public FootstepEffect currentEffect = new();
        public int currentPaletteVariation;
        public OrvAnimator animator = null!;
        public SpriteRenderer spriteRenderer = null!;
        public PaletteRenderer paletteRenderer = null!;
    }
}
