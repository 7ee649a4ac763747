namespace Emberway;

public sealed partial class MinecartMadness
{
    /// <summary>The values of a ride that the HUD shows.</summary>
    public sealed class Info
    {
        /// <summary>True once the ride is running.</summary>
        public bool initialized;

        /// <summary>The cart's health, in quarters of hearts.</summary>
        public int currentCartHealth;
        public int currentCartMaxHealth;
        public float currentHealthRatio;
        public float distanceTraveled;
        public float currentScore;

        /// <summary>True when a pickup has just scored. The HUD animates the number and clears the flag.</summary>
        public bool popCurrentScore;

        /// <summary>True while the next multiplier is being animated.</summary>
        public bool levelingUpBonus;
        public bool maxComboLevel;
        public float bestScore;

        /// <summary>How far the jump is charged, from 0 to 1.</summary>
        public float jumpHoldPercent;

        /// <summary>True once the cart has left the entrance.</summary>
        public bool canSwapLane;

        /// <summary>The number of completed laps; -1 before the first lap.</summary>
        public int totalTrackLoops = -1;

        /// <summary>Emeralds towards the next multiplier.</summary>
        public int comboTick;

        /// <summary>Emeralds collected while the next multiplier is being animated.</summary>
        public int unAddedComboTick;
        public int comboLevel;
    }
}
