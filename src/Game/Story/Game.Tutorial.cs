namespace Emberway;

public sealed partial class Game
{
    public static bool InTutorial => PlatformManager.saveData is { finishedTutorial: false };
}
