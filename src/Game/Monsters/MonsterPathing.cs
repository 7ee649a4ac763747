namespace Emberway;

public class MonsterPathing
{
    public float fineTuneToPlayerDist = 3;
    public float fineTuneXCorrectDist = 3;
    public float fineTuneDistX = 1;
    public bool monsterYClamping = true;
    public float playerVelocityModifier;
    public float aiUpdateTime = 0.1f;
}
