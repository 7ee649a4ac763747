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

    float currentCooldown;

    /// <summary>The result of the last check: the lane to go to, or the button to press.</summary>
    internal LanePosition swapLanePos = LanePosition.CenterLane;
    internal int indexChoice;

    public void Restart() => currentCooldown = 0;

    public void StartRest() => currentCooldown = cooldown;

    /// <summary>Called once per round of choices; durations are counted in rounds.</summary>
    public bool IsResting(float roundTime)
    {
        if (currentCooldown <= 0)
            return false;
        currentCooldown -= roundTime;
        return true;
    }
}
