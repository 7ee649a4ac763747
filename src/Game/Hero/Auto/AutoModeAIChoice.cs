namespace Emberway;

public class AutoModeAIChoice
{
    public AutoModeChoice choice;
    public float cooldown;
    public bool enabled = true;
    public float checkRadius = 1;
    public float checkYOffset;
    public List<AutoModeChoice> choiceClashes = [];
    public bool canStack;
}
