namespace Emberway;

public class QuestStepSpawnables
{
    public int questId = -1;
    public int stepId = -1;
    public Spawnables spawnables = new();
}
