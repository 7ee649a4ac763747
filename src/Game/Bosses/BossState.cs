using System.Text.Json.Serialization;

namespace Emberway;

/// <summary>Something that a boss does for a while. The handler knows it by its name; phases and requests know it by its number.</summary>
public class BossState
{
    public string name = "";
    public int stateId;
    public bool invincible;
    public bool isParryState;
    public bool canBeBlocked;
    public bool canBeParried;

    /// <summary>It is rolled once a fight at most.</summary>
    public bool oneShotState;

    /// <summary>Added to where the boss walks in this state.</summary>
    public Vector2 attackOffset;

    /// <summary>Percent.</summary>
    public float speedModifier;
    public float attackModifier;

    /// <summary>In seconds; walking doesn't count.</summary>
    public float minTime = 10;
    public float maxTime = 10;

    /// <summary>Seconds for which it can't come again.</summary>
    public float coolDown;

    [JsonIgnore]
    public float currentCoolDown;

    /// <summary>What the choice that rolled it last adds to the cool-down.</summary>
    [JsonIgnore]
    public float cooldownAddition;

    [JsonIgnore]
    public float curTimeLeft;

    [JsonIgnore]
    public bool oneShotFiredOff;

    public bool CanBeRolled => currentCoolDown <= 0 && !(oneShotState && oneShotFiredOff);

    /// <summary>For a new fight.</summary>
    public void Reset()
    {
        curTimeLeft = currentCoolDown = cooldownAddition = 0;
        oneShotFiredOff = false;
    }

    public void RollTime() => curTimeLeft = Rng.Range(minTime, maxTime);

    /// <summary>It is over, and rests.</summary>
    public void Lock()
    {
        if (coolDown > 0)
            currentCoolDown = coolDown + cooldownAddition;
        oneShotFiredOff |= oneShotState;
    }
}
