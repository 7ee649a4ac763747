namespace Emberway;

public partial class BossState
{
    public string name = "";
    public int stateId;
    public bool invincible;
    public bool isParryState;
    public bool canBeBlocked;
    public bool canBeParried;
    public bool oneShotState;
    public Vector2 attackOffset;
    public float speedModifier;
    public float attackModifier;
    public float minTime = 10;
    public float maxTime = 10;
    public float coolDown;
}
