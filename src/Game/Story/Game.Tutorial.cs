namespace Emberway;

public sealed partial class Game
{
    public static bool InTutorial => PlatformManager.saveData is { finishedTutorial: false };

    /// <summary>Who falls while he learns gets up again, with a word about it; true when that is under way.</summary>
    public static bool TutorialRaisesHero()
    {
        var raises = false;
        if (InTutorial)
            ShowTutorialDeath(ref raises);
        return raises;
    }
}
