namespace Emberway;

public class ArcheryDef
{
    public int miniGameId;
    public float backWallY;
    public float trackXOffSet = 7.26f;
    public float trackMinY = 3.86f;
    public float trackMaxY = 9.4f;
    public float accuracyMod_0 = 1;
    public float accuracyMod_1 = 0.75f;
    public float accuracyMod_2 = 0.5f;
    public float arrowSpeed = 5;
    public Vector2 arrowStackBotLeft;
    public Vector2 arrowStackSpacing;
    public int arrowStackBottomWidth = 8;
    public int startingArrowCount = 16;
    public float startingSpawnRate = 3;
    public float totalTime = 60;
    public List<ArcheryRoundDef> rounds = [];
    public List<ArcheryStreakDef> streakDefs = [];
    public List<ArcheryTrackDef> archeryTracks = [];
}
