namespace Emberway;

public sealed partial class Archery
{
    /// <summary>The counters of a play; the HUD shows them.</summary>
    public sealed class Info
    {
        public float bestScore;
        public float currentScore;

        /// <summary>Seconds. It stands still while a round begins.</summary>
        public float timeLeft;

        /// <summary>Where the clock began.</summary>
        public float totalTimeLeft;
        public int round = 1;

        /// <summary>The play runs.</summary>
        public bool initialized;

        /// <summary>In a row, as is <see cref="hitStreak"/>; a miss ends both.</summary>
        public int bullseyeStreak;
        public int totalBullseyes;
        public int hitStreak;
        public int currentStreakIndex;
        public bool gameOver;

        /// <summary>A round begins, or the play ends: targets leave, none come.</summary>
        public bool inRoundTransition;

        /// <summary>The second that was counted aloud last.</summary>
        public int timeLeftInt;
    }
}
