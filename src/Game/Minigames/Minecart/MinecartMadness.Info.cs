namespace Emberway;

public sealed partial class MinecartMadness
{
    /// <summary>The counters of a ride; the HUD shows them.</summary>
    public sealed class Info
    {
        /// <summary>The ride runs.</summary>
        public bool initialized;

        /// <summary>Quarters of hearts.</summary>
        public int currentCartHealth;
        public int currentCartMaxHealth;
        public float currentHealthRatio;
        public float distanceTraveled;
        public float currentScore;

        /// <summary>A pickup has just scored: the HUD lets the number pop, and clears this.</summary>
        public bool popCurrentScore;

        /// <summary>The next multiplier is on its way.</summary>
        public bool levelingUpBonus;
        public bool maxComboLevel;
        public float bestScore;

        /// <summary>How far the jump is charged.</summary>
        public float jumpHoldPercent;

        /// <summary>The entrance lies behind.</summary>
        public bool canSwapLane;

        /// <summary>Laps begun, less one.</summary>
        public int totalTrackLoops = -1;

        /// <summary>Emeralds towards the next multiplier.</summary>
        public int comboTick;

        /// <summary>Those that came while it was on its way.</summary>
        public int unAddedComboTick;
        public int comboLevel;
    }
}
