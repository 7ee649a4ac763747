namespace Emberway;

public sealed partial class Game
{
    /// <summary>Off where somebody is known to be able to play.</summary>
    public static bool teachesNewPlayers;

    public static void ForgetStory()
    {
        (teachesNewPlayers, inMeeting) = (false, false);
        currentTutorialActions.Clear();
    }

    public static bool InTutorial => PlatformManager.saveData is { finishedTutorial: false };

    /// <summary>Who falls while he learns gets up again, with a word about it; true when that is under way.</summary>
    public static bool TutorialRaisesHero()
    {
        if (!InTutorial)
            return false;
        StartRunCR(ShowTutorialDeathSequenceCR());
        return true;
    }
}
