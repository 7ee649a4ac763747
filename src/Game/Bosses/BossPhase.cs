namespace Emberway;

public partial class BossPhase
{
    public float speedModifier;
    public float attackModifier;
    public BossStateChoice[] stateChoices = [];
}
