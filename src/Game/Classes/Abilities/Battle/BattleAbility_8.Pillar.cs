namespace Emberway;

public sealed partial class BattleAbility_8
{
    sealed class Pillar(GenEffect shown, int hits)
    {
        public readonly Living<GenEffect> effect = shown;

        /// <summary>Hits that it may still deal.</summary>
        public int lifeLeft = hits;
    }
}
