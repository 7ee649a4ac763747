namespace Emberway;

public sealed partial class Archery
{
    /// <summary>The counters of a game, which the HUD displays.</summary>
    public sealed class Info
    {
        public float bestScore;
        public float currentScore;

        /// <summary>The remaining seconds. The clock is stopped while a round begins.</summary>
        public float timeLeft;

        /// <summary>The clock's initial value.</summary>
        public float totalTimeLeft;
        public int round = 1;

        /// <summary>True while the game is running.</summary>
        public bool initialized;

        /// <summary>The number of bullseyes in a row. A miss resets this and <see cref="hitStreak"/>.</summary>
        public int bullseyeStreak;
        public int totalBullseyes;
        public int hitStreak;
        public int currentStreakIndex;
        public bool gameOver;

        /// <summary>A round is beginning or the game is ending: targets leave, and no new ones appear.</summary>
        public bool inRoundTransition;

        /// <summary>The last second for which the countdown was played.</summary>
        public int timeLeftInt;
    }
}
